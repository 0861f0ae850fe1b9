import { useState } from 'react'
import { userRole } from '@/core/access/access'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { useOpened } from '@/core/analytics/useOpened'
import { maskExtension } from '@/core/company/extension'
import type { AccountRole } from '@/core/config/accountRole'
import { SIP_PASSWORD } from '@/core/config/constants'
import { useAppSelector } from '@/core/store/store'
import { useOwnLogin } from '@/core/store/useOwnLogin'
import { generatePassword } from '@/core/utils/collections'
import { transformToLogin } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import { Input } from '@/ui/fields/Input'
import { Spacer } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { Section } from '@/ui/texts/Section'
import { DepartmentsSection } from './DepartmentsSection'
import type { EmployeeValues } from './employeeValues'
import { EmailField, MobileField, PasswordSection, TextField } from './fields'
import { ForwardingSection } from './ForwardingSection'
import { LoginSection } from './LoginSection'
import { RoleSection } from './RoleSection'
import { SimSection } from './SimSection'
import { SipSection } from './SipSection'
import { useAccountSubmit } from './useAccountSubmit'
import { useEmployeeForm } from './useEmployeeForm'
import { useMobileScroll } from './useMobileScroll'

interface AccountFormProps {
  title: string
  initial: EmployeeValues
  isNew?: boolean
}

type Field = keyof EmployeeValues

const forHeads: readonly Field[] = ['phone', 'groups', 'forwarding']
const forAdministrators: readonly Field[] = [
  ...forHeads,
  'name',
  'login',
  'pass',
  ...(SIP_PASSWORD ? (['sipPass'] as const) : []),
  'post',
  'law',
  'ext',
  'email',
  'sim',
]
const editable: Record<AccountRole, readonly Field[]> = {
  a: forAdministrators,
  h: forHeads,
  u: ['groups', 'forwarding'],
  r: ['groups', 'forwarding'],
}

const forwardingEvents = { switched: 'switch_forward', kind: 'forward', delay: 'forward_all' }

/** Everything that can be told of an employee. */
export function AccountForm({ title, initial, isNew = false }: AccountFormProps) {
  const texts = useTexts()
  const user = useOwnLogin()
  const partner = useAppSelector(state => state.settings.partner)
  const form = useEmployeeForm({ initial, isNew, editable: editable[userRole()] })
  const { submit, isSaving } = useAccountSubmit(form)
  const { formRef, noteMobile, scrollToMobile } = useMobileScroll()
  const [isLoginTyped, setLoginTyped] = useState(false)
  const event = (name: string) => (isNew ? undefined : name)

  function rename(name: string) {
    form.handleChange(name, 'name')
    if (!form.isStored && !isLoginTyped) form.handleChange(transformToLogin(name), 'login')
  }

  function createPassword() {
    report('auto_pass', ampEvents.SETTINGS_ACCOUNT_AUTO_PASS)
    return generatePassword()
  }

  return (
    <Page
      isForm
      formRef={formRef}
      testID="employee_editor"
      title={title}
      back={{
        title: texts.CANCEL,
        disabled: isSaving,
        cancelLog: () => analyticsEvent('cancel_employee_edit'),
      }}
      button={{
        title: isNew ? texts.GROUP_ALL_NO_BTN : texts.SAVE,
        testID: 'save_employee',
        disabled: !form.isChanged || form.hasErrors,
        loading: isSaving,
        onPress: submit,
      }}
    >
      <Section>
        <Input
          {...form.input('name')}
          placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER_NAME}
          onChangeText={rename}
          handleOnFocus={() => analyticsEvent(event('edit_name'))}
          handleOnBlur={() => form.showError('name', ...(isNew ? (['login'] as const) : []))}
        />
      </Section>
      <LoginSection form={form} onTyped={() => setLoginTyped(true)} />
      <PasswordSection form={form} event={event('edit_pass')} onCreate={createPassword} />
      {SIP_PASSWORD && <SipSection form={form} />}
      <TextField
        form={form}
        event={event('edit_position')}
        field="post"
        title={texts.POSITION}
        placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER_POST}
      />
      <RoleSection form={form} isSelf={!isNew && initial.login === user} />
      {form.values.law === 'h' && <DepartmentsSection form={form} />}
      <ExtensionField form={form} event={event('edit_ext')} />
      <EmailField form={form} event={event('edit_mail')} />
      {partner === 'duskvane' && <SimSection form={form} />}
      <MobileField form={form} event={event('edit_phone')} onLayout={noteMobile} />
      <ForwardingSection form={form} events={isNew ? undefined : forwardingEvents} scrollToMobile={scrollToMobile} />
      <Spacer />
    </Page>
  )
}

/** Once for each opening of an editor, loaded or not. */
export function useEditorReports() {
  useOpened('Settings AccountEdit', ampEvents.SETTINGS_ACCOUNT_EDIT)
}

function ExtensionField({ form, event }: { form: ReturnType<typeof useEmployeeForm>; event?: string }) {
  const texts = useTexts()
  return (
    <Section title={texts.GROUPS_INNER_NUM}>
      <Input
        {...form.input('ext')}
        keyboardType="phone-pad"
        placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER}
        accessibilityLabel={texts.GROUPS_INNER_NUM}
        onChangeText={text => form.handleChange(maskExtension(text), 'ext')}
        handleOnFocus={() => {
          analyticsEvent(event)
          form.forgive('phone')
        }}
      />
    </Section>
  )
}
