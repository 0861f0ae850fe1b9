import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native'

/** Where the cursor stands after a change by the user; undefined when the field doesn't tell. */
export type ReadCursor = (event: TextInputChangeEvent) => number | undefined

export type MoveCursor = (field: TextInput, place: number) => void

/** For a field that takes an address and has a mask all the same. */
export type AddressKeyboard = Pick<TextInputProps, 'keyboardType' | 'inputMode'>
