/** One timer that is set anew, never twice at once. */
export class Timer {
  private handle: ReturnType<typeof setTimeout> | undefined

  get isSet() {
    return this.handle !== undefined
  }

  set(delay: number, action: () => void) {
    this.clear()
    this.handle = setTimeout(() => {
      this.handle = undefined
      action()
    }, delay)
  }

  clear() {
    clearTimeout(this.handle)
    this.handle = undefined
  }
}
