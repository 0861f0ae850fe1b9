import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import type { InputProps } from './inputProps'

/** A field of one line. */
export function Input(props: InputProps & { ref?: Ref<TextInput> }) {
  return null
}
