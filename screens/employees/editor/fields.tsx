import { useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { defaultPassword, onlyPhone } from '@/core/config/constants'
import { isNumber, readTypedNumber, typeNumber } from '@/core/utils/phones'
import { useTexts } from '@/texts/useTexts'
import { Input } from '@/ui/fields/Input'
import type { InputProps } from '@/ui/fields/inputProps'
import { Section } from '@/ui/texts/Section'
import { CreateButton } from './CreateButton'
import { PasswordField } from './PasswordField'
import type { EmployeeForm } from './useEmployeeForm'

interface FieldProps {
  form: EmployeeForm
  /** Reported when the user begins to edit. */
  event?: string
}

interface TextFieldProps extends FieldProps, Pick<InputProps, 'placeholder' | 'keyboardType'> {
  field: 'name' | 'post' | 'email'
  title: string
  help?: string
}

export function TextField({ form, event, field, title, help, ...input }: TextFieldProps) {
  return (
    <Section title={title} help={form.isEditable(field) && help}>
      <Input {...form.input(field)} {...input} accessibilityLabel={title} handleOnFocus={() => analyticsEvent(event)} />
    </Section>
  )
}

export function EmailField({ form, event }: FieldProps) {
  const texts = useTexts()
  return (
    <TextField
      form={form}
      event={event}
      field="email"
      title={texts.EMAIL}
      help={texts.ACCOUNT_EMAIL}
      placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER_MAIL}
      keyboardType="email-address"
    />
  )
}

interface PasswordSectionProps extends FieldProps {
  /** Makes a new one, ready to be read. */
  onCreate?: () => string
}

export function PasswordSection({ form, event, onCreate }: PasswordSectionProps) {
  const texts = useTexts()
  const [isVisible, setVisible] = useState(false)
  const { isNew } = form
  const input = form.input('pass')

  function create() {
    setVisible(true)
    if (onCreate) form.handleChange(onCreate(), 'pass')
  }
  return (
    <Section
      title={texts.PASSWORD}
      help={form.isEditable('pass') && !input.error && texts.ACCOUNT_PASSWORD}
      buttons={
        onCreate &&
        form.isEditable('pass') && (
          <CreateButton testID="create_password" text={texts.PASSWORD_BUTTON_UPDATE} onPress={create} />
        )
      }
    >
      <PasswordField
        {...input}
        hasStandIn={!isNew && form.preValues?.pass === defaultPassword}
        placeholder={isNew ? texts.SETTINGS_ACCOUNTS_PLACEHOLDER : texts.PASSWORD}
        accessibilityLabel={texts.PASSWORD}
        visible={isVisible}
        setVisible={setVisible}
        onTouch={() => analyticsEvent(event)}
      />
    </Section>
  )
}

interface MobileFieldProps extends FieldProps {
  onLayout: React.ComponentProps<typeof Section>['onLayout']
}

export function MobileField({ form, event, onLayout }: MobileFieldProps) {
  const texts = useTexts()
  const input = form.input('phone')
  /** Until the field is left. */
  const [typed, setTyped] = useState<string>()
  return (
    <Section
      title={texts.SETTINGS_PROFILE_MY_PHONE_SMALL}
      help={form.isEditable('phone') && texts.ACCOUNT_PHONE}
      onLayout={onLayout}
    >
      <Input
        {...input}
        value={typed ?? input.value}
        name="phone"
        keyboardType={onlyPhone ? 'phone-pad' : undefined}
        placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER}
        accessibilityLabel={texts.SETTINGS_PROFILE_MY_PHONE_SMALL}
        onChangeText={text => {
          setTyped(typeNumber(text))
          form.handleChange(isNumber(text) ? readTypedNumber(text) : text, 'phone')
        }}
        handleOnBlur={() => {
          setTyped(undefined)
          input.handleOnBlur()
        }}
        handleOnFocus={() => {
          analyticsEvent(event)
          form.forgive('phone')
        }}
      />
    </Section>
  )
}
