import { isOnThisDevice } from '../thisDevice'
import type { Network, NetworkState } from './types'

/** A page from this very computer needs no network to reach it, whatever the browser says. */
const isAtHome = isOnThisDevice(location.host)

const read = (): NetworkState =>
  isAtHome || navigator.onLine ? { isConnected: true, type: 'unknown' } : { isConnected: false, type: 'none' }

export const network: Network = {
  subscribe(listener) {
    let wanted = true
    const tell = () => wanted && listener(read())

    queueMicrotask(tell)
    addEventListener('online', tell)
    addEventListener('offline', tell)
    return () => {
      wanted = false
      removeEventListener('online', tell)
      removeEventListener('offline', tell)
    }
  },
  check: async () => read(),
}
