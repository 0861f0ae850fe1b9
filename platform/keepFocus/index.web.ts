import type { KeepFocus } from './types'

export const keepFocus: KeepFocus = {
  // A browser moves the focus when the button goes down, before the press is known.
  onMouseDown: event => event.preventDefault(),
}
