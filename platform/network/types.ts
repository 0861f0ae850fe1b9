export interface NetworkState {
  /** null while the device has not found out yet. */
  readonly isConnected: boolean | null
  /** What the system thinks of the internet behind the network, if it does. It errs where its own test is blocked. */
  readonly isInternetReachable?: boolean | null
  /** "wifi", "cellular", "none", "unknown" … as the device names it. */
  readonly type: string
}

export interface Network {
  /** Calls the listener with the current state soon after, then with each change. Returns the way to stop. */
  subscribe(listener: (state: NetworkState) => void): () => void
  /** Asks the device now. */
  check(): Promise<NetworkState>
}
