import { useState } from 'react'
import { Keyboard } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useUnsaved } from '@/core/form/unsaved'
import { useSnapshot } from '@/core/loading/useLoad'
import { useSave } from '@/core/loading/useSave'
import { getAccountProfile, type AccountFields, type AccountRecord } from '@/core/requests/employees'
import { useScene } from '@/core/router/scene'
import { useOwnLogin } from '@/core/store/useOwnLogin'
import { useTexts } from '@/texts/useTexts'
import { Spacer } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { AvatarImage, type AvatarPicture } from '../avatar/AvatarImage'
import { toValues } from './employeeValues'
import { EmailField, MobileField, PasswordSection, TextField } from './fields'
import { ForwardingSection } from './ForwardingSection'
import { changeEmployee } from './saveEmployee'
import { sendPicture } from './sendPicture'
import { useEmployeeForm, type EmployeeForm } from './useEmployeeForm'
import { useEmployeeSave } from './useEmployeeSave'
import { useMobileScroll } from './useMobileScroll'

const editable = ['name', 'pass', 'email', 'phone', 'forwarding'] as const
const forwardingEvents = {
  switched: 'switch_profile_forward',
  kind: 'profile_forward',
  delay: 'profile_forward_all',
}
const cancelLog = () => analyticsEvent('cancel_profile_edit')

/** What everybody may change of himself. */
export function ProfileEdit() {
  const texts = useTexts()
  const user = useOwnLogin()
  const loaded = useSnapshot(getAccountProfile(user))
  const employee = loaded.data?.user

  useOpened('ProfileEdit', ampEvents.SETTINGS_PROFILE_EDIT)

  if (employee) return <ProfileForm employee={employee} />
  return (
    <Page
      title={texts.SETTINGS_EDIT_PROFILE}
      back={{ title: texts.CANCEL, cancelLog }}
      loaded={{ ...loaded, data: employee }}
    />
  )
}

function ProfileForm({ employee }: { employee: AccountRecord }) {
  const texts = useTexts()
  const form = useEmployeeForm({ initial: toValues(employee), editable, isOwn: true })
  const [picture, setPicture] = useState<AvatarPicture>()
  useUnsaved(picture !== undefined)
  const submit = useProfileSubmit(form, picture)
  const { formRef, noteMobile, scrollToMobile } = useMobileScroll()

  return (
    <Page
      isForm
      formRef={formRef}
      testID="profile_editor"
      title={texts.SETTINGS_EDIT_PROFILE}
      back={{ title: texts.CANCEL, cancelLog }}
      button={{
        title: texts.SAVE,
        testID: 'save_profile',
        disabled: form.hasErrors || (!form.isChanged && picture === undefined),
        onPress: submit,
      }}
    >
      <AvatarImage user={employee.l} name={employee.n} newImage={picture} saveImage={setPicture} />
      <TextField
        form={form}
        event="edit_profile_name"
        field="name"
        title={texts.NAME}
        placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER_NAME}
      />
      <PasswordSection form={form} event="edit_profile_pass" />
      <EmailField form={form} event="edit_profile_mail" />
      <MobileField form={form} event="edit_profile_mobile" onLayout={noteMobile} />
      <ForwardingSection form={form} events={forwardingEvents} scrollToMobile={scrollToMobile} />
      <Spacer />
    </Page>
  )
}

/** What has no field here goes back as the exchange has it. */
const pickOwn = ({ ext: _ext, sipPass: _sipPass, gr: _gr, ...own }: AccountFields) => ({
  ...own,
  sim: own.sim || undefined,
})

function useProfileSubmit(form: EmployeeForm, picture: AvatarPicture) {
  const texts = useTexts()
  const scene = useScene()
  const { saveEmployee } = useEmployeeSave(form)
  const { save } = useSave()
  const waiting = texts.WAIT

  async function submit() {
    Keyboard.dismiss()
    const events = ['save_profile', ampEvents.SETTINGS_PROFILE_SAVE] as const
    const answer = await saveEmployee(ask => changeEmployee(ask, form, pickOwn), { waiting, events })
    if (!answer?.ok) return
    // Without a new picture the old one stays, and everything else is saved.
    if (picture !== undefined) await save(ask => sendPicture(ask, picture), { waiting })
    scene.close()
  }
  return () => void submit()
}
