import { useDomain } from '@/core/store/useDomain'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { Input } from '@/ui/fields/Input'
import { Section } from '@/ui/texts/Section'
import { P } from '@/ui/texts/Typography'
import { ValidationError, ValidationView } from '@/ui/texts/ValidationError'
import type { EmployeeForm } from './useEmployeeForm'

interface LoginSectionProps {
  form: EmployeeForm
  /** From now on the login no longer follows the name. */
  onTyped: () => void
}

/** The login is chosen once: it names the employee to the exchange. */
export function LoginSection({ form, onTyped }: LoginSectionProps) {
  const texts = useTexts()
  const { colors } = useTheme()
  const domain = useDomain()
  const input = form.input('login')

  if (form.isStored) {
    return (
      <Section title={texts.LOGIN}>
        <P color="MIST30" testID="employee_account">
          {`${form.login}@${domain}`}
        </P>
      </Section>
    )
  }
  return (
    <Section title={texts.LOGIN} help={texts.ACCOUNT_LOGIN}>
      <Input
        {...input}
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={texts.DEFAULT_ACCOUNT_NAME}
        accessibilityLabel={texts.LOGIN}
        onChangeText={text => {
          onTyped()
          input.onChangeText(text)
        }}
      />
      {form.values.login !== '' && !input.error && (
        <ValidationView style={{ backgroundColor: colors.ADD }}>
          <ValidationError role="status">{`${texts.ACCOUNT_LOGIN_RESULT} ${form.values.login}@${domain}`}</ValidationError>
        </ValidationView>
      )}
    </Section>
  )
}
