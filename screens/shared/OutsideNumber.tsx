import { useState, type Ref } from 'react'
import type { TextInput } from 'react-native'
import { askFirst } from '@/core/router/messages'
import { maskCommonPhone, readTypedNumber, validatePhone } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { Input } from '@/ui/fields/Input'

interface OutsideNumberProps {
  ref?: Ref<TextInput>
  number: string
  /** Gets the digits, as many as a number may have. */
  onChange: (number: string) => void
  onFocus?: () => void
  placeholder?: string
  testID: string
}

/** The field for a number outside the company that calls are led to. */
export function OutsideNumber({ number, onChange, onFocus, ...field }: OutsideNumberProps) {
  const texts = useTexts()
  /** Until the field is left. Nothing is wrong with a number before it was entered. */
  const [typed, setTyped] = useState(number === '' ? '' : undefined)
  return (
    <Input
      {...field}
      name="telnum"
      accessibilityLabel={texts.GROUP_TIMEOUT_TELNUM_TITLE}
      keyboardType="phone-pad"
      value={typed || number}
      error={typed !== undefined ? null : validatePhone(number)}
      onChangeText={text => {
        setTyped(maskCommonPhone(text))
        onChange(readTypedNumber(text))
      }}
      handleOnFocus={onFocus}
      handleOnBlur={() => setTyped(undefined)}
    />
  )
}

/** Calls can't be led to half a number. True: the user leaves without it; else he goes back to it. */
export const askToDropNumber = () =>
  askFirst({
    icon: { name: 'warning' },
    title: currentTexts.GROUP_FILL_TELNUM_TITLE,
    text: currentTexts.GROUP_FILL_TELNUM_TEXT,
    confirm: currentTexts.GROUP_FILL_TELNUM_BUTTON,
    cancel: currentTexts.GROUP_FILL_TELNUM_CANCEL,
  })
