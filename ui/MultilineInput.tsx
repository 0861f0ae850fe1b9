import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import type { InputProps } from './inputProps'

export interface MultilineInputProps extends Omit<InputProps, 'multiline'> {
  ref?: Ref<TextInput>
  disableMaxHeight?: boolean
}

/** A field that grows with its text. */
export function MultilineInput(props: MultilineInputProps) {
  return null
}
