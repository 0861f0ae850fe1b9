const MOST_ENTRIES = 200

/** What the exchange may ask to see of a session's life. It travels with the next frame. */
export class ClientLog {
  isWanted = false
  private entries: unknown[][] = []

  add(...entry: unknown[]) {
    if (this.isWanted) this.entries = [...this.entries, entry].slice(-MOST_ENTRIES)
  }

  /** The entries as a field of the frame that takes them along. */
  take() {
    const debug = this.entries
    this.entries = []
    return debug.length ? { debug } : {}
  }
}
