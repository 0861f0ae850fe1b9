/*
 * Stands in for a phone in tests: it passes on the fake exchange's sockets and lets a test switch
 * network and app state by hand. `pass` and `settle` then let timers and promises catch up.
 */
import type { ClientInfo } from '@/core/config/clientInfo'
import type { AppActivity } from '@/platform/appState'
import type { NetworkState } from '@/platform/network/types'
import type { FakeExchange } from './FakeExchange'

/** A device whose network and app state a test can change. */
export class FakeDevice {
  readonly openSocket
  readonly network
  readonly appState
  private networkListener: ((state: NetworkState) => void) | undefined
  private appListener: ((state: AppActivity) => void) | undefined

  constructor(exchange: FakeExchange) {
    this.openSocket = exchange.openSocket
    this.network = {
      subscribe: (listener: (state: NetworkState) => void) => {
        // Holds one listener: a second subscriber takes the first one's place.
        this.networkListener = listener
        return () => (this.networkListener = undefined)
      },
    }
    this.appState = {
      current: 'active' as const,
      subscribe: (listener: (state: AppActivity) => void) => {
        this.appListener = listener
        return () => (this.appListener = undefined)
      },
    }
  }

  getClientInfo = async () => ({ uniqueID: 'device' }) as ClientInfo

  online(type = 'wifi') {
    this.networkListener?.({ isConnected: true, type })
  }

  offline() {
    this.networkListener?.({ isConnected: false, type: 'none' })
  }

  /**
   * Tells the listener only: `appState.current` still reads 'active' afterwards.
   */
  become(state: AppActivity) {
    this.appListener?.(state)
  }
}

/** Lets the fake clock run, and everything that waits for a promise in between. */
export async function pass(milliseconds: number) {
  let isOver = false
  setTimeout(() => (isOver = true), milliseconds)
  // Steps from timer to timer, since a promise settled by one may set the next. In `pass(25)` with
  // a latency of 10, a frame arrives at 10 and its answer at 20.
  while (!isOver) {
    jest.advanceTimersToNextTimer()
    await settle()
  }
}

export async function settle() {
  for (let turn = 0; turn < 12; turn++) await null
}
