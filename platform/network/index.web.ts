import type { Network, NetworkState } from './types'

const read = (): NetworkState =>
  navigator.onLine ? { isConnected: true, type: 'unknown' } : { isConnected: false, type: 'none' }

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
