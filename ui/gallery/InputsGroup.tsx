import { useState } from 'react'
import { Input } from '../fields/Input'
import { InputPassword } from '../fields/InputPassword'
import type { InputProps } from '../fields/inputProps'
import { MultilineInput } from '../fields/MultilineInput'
import { Example, Examples } from './Example'

/** Holds what is typed into a field, as a form would. */
function useField(start = ''): InputProps {
  const [value, onChangeText] = useState(start)
  return { value, onChangeText, defaultValue: start }
}

export default function InputsGroup() {
  const phone = useField('79261234567')
  return (
    <Examples>
      <Example title="Empty">
        <Input {...useField()} placeholder="Name" testID="input-empty" />
      </Example>
      <Example title="Filled, changed: the clear icon comes with the focus">
        <Input {...useField('Head of sales')} placeholder="Position" testID="input-filled" />
      </Example>
      <Example title="Number behind its mask">
        <Input {...phone} name="phone" keyboardType="phone-pad" placeholder="Number" testID="input-phone" />
      </Example>
      <Example title="With an error">
        <Input
          {...useField('anna@')}
          error="Invalid e-mail address. An address looks like anna@company.com."
          placeholder="E-mail"
          testID="input-error"
        />
      </Example>
      <Example title="Required, with a border in the iOS look">
        <Input {...useField()} required withBorder placeholder="Login" testID="input-required" />
      </Example>
      <Example title="Disabled">
        <Input {...useField('sales@company.com')} disable placeholder="Login" testID="input-disabled" />
      </Example>
      <Example title="Password">
        <InputPassword {...useField()} placeholder="Password" testID="input-password" />
      </Example>
      <Example title="Several lines">
        <MultilineInput
          {...useField('Calls back after lunch.')}
          placeholder="Note"
          maxLength={500}
          testID="input-note"
        />
      </Example>
    </Examples>
  )
}
