import { useState } from 'react'
import { defaultPassword } from '@/core/config/constants'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from '../icons/icons'
import { Input } from './Input'
import { InputIcon } from './InputIcon'
import type { InputProps } from './inputProps'

export interface InputPasswordProps extends Omit<InputProps, 'rigthIcon' | 'secureTextEntry'> {
  /** Whether the text can be read, for a caller that wants to know; give both or neither. */
  visible?: boolean
  setVisible?: (visible: boolean) => void
}

/** A field whose text is hidden until its eye is pressed. */
export function InputPassword({ visible, setVisible, ...input }: InputPasswordProps) {
  const texts = useTexts()
  const { InputPassword: theme } = useTheme()
  const [ownVisible, setOwnVisible] = useState(false)
  const isShown = visible ?? ownVisible

  const toggle = () => {
    setOwnVisible(!isShown)
    setVisible?.(!isShown)
  }

  const eye: Icon = {
    name: isShown ? 'eye_open' : 'eye_closed',
    color: input.disable ? theme.rightButtonDisabledColor : theme.rightButtonColor,
    size: theme.rightButtonSize,
  }

  return (
    <Input
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      // The stand-in for an unchanged password is nobody's to read.
      secureTextEntry={!isShown || input.value === defaultPassword}
      rigthIcon={
        <InputIcon
          icon={eye}
          pressed={isShown}
          disabled={input.disable}
          accessibilityLabel={texts.PASSWORD}
          testID={input.testID && `${input.testID}-eye`}
          onPress={toggle}
        />
      }
    />
  )
}
