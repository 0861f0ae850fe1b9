import { isOnThisDevice } from '../thisDevice'

/** The address of a page that may be shown, and the origin that its messages come from. */
export function readPageAddress(url: string) {
  if (!URL.canParse(url)) return undefined
  const { protocol, host, origin } = new URL(url)
  const isSafe = protocol === 'https:' || (protocol === 'http:' && isOnThisDevice(host))
  return isSafe ? { url, origin } : undefined
}
