import { defaultPassword } from '@/core/config/constants'
import { InputPassword, type InputPasswordProps } from '@/ui/fields/InputPassword'

interface PasswordFieldProps extends InputPasswordProps {
  /** The exchange keeps a password that it doesn't tell: a stand-in takes its place while nobody changes it. */
  hasStandIn: boolean
  /** Somebody begins to change it. */
  onTouch?: () => void
}

/** A password that can be replaced. Left empty, the old one holds. */
export function PasswordField({ hasStandIn, onTouch, ...input }: PasswordFieldProps) {
  const isUntouched = hasStandIn && input.value === defaultPassword

  function focus() {
    if (!isUntouched) return
    input.onChangeText?.('')
    onTouch?.()
  }
  function leave() {
    if (hasStandIn && !input.value) input.onChangeText?.(defaultPassword)
    input.handleOnBlur?.()
  }
  return <InputPassword autoComplete="new-password" {...input} handleOnFocus={focus} handleOnBlur={leave} />
}
