import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import type { Network, NetworkState } from './types'

const read = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected,
  isInternetReachable,
  type,
})

export const network: Network = {
  subscribe: listener => NetInfo.addEventListener(state => listener(read(state))),
  check: async () => read(await NetInfo.fetch()),
}
