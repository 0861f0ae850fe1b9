import { useState } from 'react'
import { defaultPassword } from '@/core/config/constants'
import { generatePassword } from '@/core/utils/collections'
import { useTexts } from '@/texts/useTexts'
import { Section } from '@/ui/texts/Section'
import { CreateButton } from './CreateButton'
import { PasswordField } from './PasswordField'
import type { EmployeeForm } from './useEmployeeForm'

/** The password of the desk phone, which an employee may do without. */
export function SipSection({ form }: { form: EmployeeForm }) {
  const texts = useTexts()
  const [isVisible, setVisible] = useState(false)
  const hasPassword = form.values.sipPass !== null

  function create() {
    setVisible(true)
    form.handleChange(generatePassword(), 'sipPass')
  }
  const buttons = form.isEditable('sipPass') && (
    <>
      <CreateButton
        testID="create_sip"
        text={hasPassword ? texts.SIP_PASSWORD_BUTTON_UPDATE : texts.SIP_PASSWORD_BUTTON_CREATE}
        onPress={create}
      />
      {hasPassword && (
        <CreateButton
          testID="delete_sip"
          text={texts.BUTTON_DELETE}
          onPress={() => form.handleChange(null, 'sipPass')}
        />
      )}
    </>
  )
  return (
    <Section title={texts.SIP_PASSWORD} help={form.isEditable('sipPass') && texts.SIP_PASSWORD_TEXT} buttons={buttons}>
      {hasPassword && (
        <PasswordField
          {...form.input('sipPass')}
          hasStandIn={form.preValues?.sipPass === defaultPassword}
          placeholder={texts.SIP_PASSWORD}
          accessibilityLabel={texts.SIP_PASSWORD}
          visible={isVisible}
          setVisible={setVisible}
        />
      )}
    </Section>
  )
}
