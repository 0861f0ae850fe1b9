import type { ReactElement, Ref } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

/** What every text field of a form takes. Whatever else the platform's field knows is passed on to it. */
export interface InputProps extends Omit<TextInputProps, 'onFocus' | 'onBlur' | 'defaultValue' | 'readOnly'> {
  ref?: Ref<TextInput>
  /** "telnum" and "phone" show a Russian number through its mask. */
  name?: string
  /** The value the field started with; while it is unchanged there is nothing to clear. */
  defaultValue?: string
  /** A text is shown under the field; `true` only colours it. */
  error?: string | boolean | null
  disable?: boolean
  /** An empty field is drawn like an error. */
  required?: boolean
  /** With `min`: a shorter value is drawn like an error. */
  minSymbols?: boolean
  min?: number
  /** Takes the place of the clear icon. */
  rigthIcon?: ReactElement
  withoutRightIcon?: boolean
  /** iOS look: a border in place of the line under the field. */
  withBorder?: boolean
  disableBottomLineIos?: boolean
  onCleanPress?: (text: '') => void
  handleOnFocus?: () => void
  handleOnBlur?: () => void
}
