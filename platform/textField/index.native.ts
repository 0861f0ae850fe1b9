import type { TextInputChangeEventData } from 'react-native'
import type { AddressKeyboard, MoveCursor, ReadCursor } from './types'

/** React Native sends more than its types know. */
type Change = TextInputChangeEventData & { selection?: { end: number } }

export const readCursor: ReadCursor = event => {
  const change: Change = event.nativeEvent
  return change.selection?.end
}

export const moveCursor: MoveCursor = (field, place) => field.setSelection(place, place)

export const addressKeyboard: AddressKeyboard = { keyboardType: 'email-address' }
