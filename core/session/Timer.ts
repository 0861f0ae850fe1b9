/** One timer that is set anew, never twice at once. */
export class Timer {
  private handle: ReturnType<typeof setTimeout> | undefined

  set(delay: number, action: () => void) {
    this.clear()
    this.handle = setTimeout(action, delay)
  }

  clear() {
    clearTimeout(this.handle)
  }
}
