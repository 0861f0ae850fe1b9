import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import type { InputProps } from './inputProps'

export interface InputPasswordProps extends Omit<InputProps, 'rigthIcon' | 'secureTextEntry'> {
  ref?: Ref<TextInput>
  visible?: boolean
  setVisible?: (visible: boolean) => void
}

/** A field whose text is hidden until its eye is pressed. */
export function InputPassword(props: InputPasswordProps) {
  return null
}
