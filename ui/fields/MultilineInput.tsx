/*
 * Wraps Input as a multiline field whose height stays between limits from the theme, unless the
 * caller's style, which comes last, says otherwise.
 */
import { growingText } from '@/platform/styles'
import { useTheme } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'
import { Input } from './Input'
import type { InputProps } from './inputProps'

export interface MultilineInputProps extends Omit<InputProps, 'multiline'> {
  disableMaxHeight?: boolean
}

/** A field that grows with its text. */
export function MultilineInput({ disableMaxHeight, style, ...input }: MultilineInputProps) {
  const { MultilineInput: theme } = useTheme()
  const { fontScale } = useScreenSize()
  // Only the upper limit follows the font size: at a fontScale of 1.5 it is half as high again.
  const height = { minHeight: theme.minHeight, maxHeight: disableMaxHeight ? undefined : theme.maxHeight * fontScale }
  return (
    <Input {...input} multiline style={[{ ...growingText, textAlignVertical: 'top', lineHeight: 22 }, height, style]} />
  )
}
