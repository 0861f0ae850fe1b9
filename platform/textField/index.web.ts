import type { AddressKeyboard, MoveCursor, ReadCursor } from './types'

export const readCursor: ReadCursor = event => {
  const field: unknown = event.target
  return field instanceof HTMLInputElement ? (field.selectionEnd ?? undefined) : undefined
}

export const moveCursor: MoveCursor = (field, place) => {
  if (field instanceof HTMLInputElement) field.setSelectionRange(place, place)
}

/**
 * A browser's own field for addresses neither tells its cursor's place nor takes another one. Written like this, the
 * library draws a plain field, and the browser still brings the keyboard for addresses.
 */
const keyboard: object = { inputMode: 'EMAIL' }
export const addressKeyboard: AddressKeyboard = keyboard
