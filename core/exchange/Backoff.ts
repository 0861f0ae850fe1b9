const LONGEST_MS = 20_000

/** How long to wait before the next connection: not at all, then 1, 2, 4 … 20 s. No sender gives up that soon. */
export class Backoff {
  private attempts = 0

  next() {
    const attempt = this.attempts++
    if (attempt === 0) return 0
    // The spread keeps all the clients of an exchange from coming back in the same moment.
    return Math.min(LONGEST_MS, 1000 * 2 ** (attempt - 1)) * (1 - Math.random() / 4)
  }

  reset() {
    this.attempts = 0
  }
}
