import { network } from '@/platform/network'

/** Says what to call a failure, never whether to try: the system may be wrong about the internet behind a network. */
export async function lacksInternet() {
  const { isConnected, isInternetReachable } = await network.check()
  return isConnected === false || isInternetReachable === false
}
