/*
 * Lays out the editor of a department, the same for a new one and an existing one. One form from
 * useGroupForm is shared by the text fields and the sections, which read its values and write
 * through `handleChange`, and useGroupSubmit saves it when the button is pressed. A record without
 * an id counts as new, which changes the button's words, the first focus and the way back.
 */
import { useRef } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { maskExtension } from '@/core/company/extension'
import { forgetAnswers } from '@/core/exchange/answers'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { Input } from '@/ui/fields/Input'
import type { KeyboardScrollHandle } from '@/ui/pages/KeyboardScrollWrapper'
import { Spacer } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { Section } from '@/ui/texts/Section'
import { DistributionSection } from './DistributionSection'
import type { LoadedGroup } from './groupValues'
import { MembersSection, PatienceSection, TimeoutSection } from './sections'
import { useGroupForm, type GroupForm as Form } from './useGroupForm'
import { useGroupSubmit } from './useGroupSubmit'

const LONGEST_NAME = 38

/** Everything that can be told of a department. */
export function GroupForm({ title, loaded }: { title: string; loaded: LoadedGroup }) {
  const texts = useTexts()
  const scene = useScene()
  const form = useGroupForm(loaded)
  // Two callers move the page: a refused number scrolls to the top, where its field is, and the
  // patience section scrolls to the end.
  const page = useRef<KeyboardScrollHandle>(null)
  const { submit, isSaving } = useGroupSubmit(form, () => page.current?.scrollToPosition(0, 0))

  function cancel() {
    forgetAnswers(store.getState().login.ws, 'groupinfo') // the card below shows what is new
    scene.close()
  }

  // A loaded record without a distribution, or without the ring time that its order needs, counts
  // as changed, so the button can save it untouched.
  return (
    <Page
      isForm
      formRef={page}
      testID="group_editor"
      title={title}
      back={{ title: texts.CANCEL, reportedAs: form.isNew ? undefined : 'GroupEdit' }}
      onBack={form.isNew ? undefined : cancel}
      button={{
        title: form.isNew ? texts.ADD : texts.SAVE,
        testID: 'save_group',
        disabled: !form.isChanged || form.hasErrors,
        loading: isSaving,
        onPress: submit,
      }}
    >
      <Fields form={form} />
      <DistributionSection form={form} />
      <MembersSection form={form} />
      <TimeoutSection form={form} />
      <PatienceSection form={form} showEnd={() => page.current?.scrollToEnd(true)} />
      <Spacer />
    </Page>
  )
}

/**
 * Props after the spread of `form.input` win, so a typed number passes through maskExtension
 * before it reaches the form. The spread also disables both fields for anybody but an
 * administrator.
 */
function Fields({ form }: { form: Form }) {
  const texts = useTexts()
  return (
    <>
      <Section>
        <Input
          {...form.input('n')}
          autoFocus={form.isNew}
          placeholder={texts.GROUP_NAME}
          maxLength={LONGEST_NAME}
          handleOnFocus={() => analyticsEvent('edit_group_name')}
        />
      </Section>
      <Section>
        <Input
          {...form.input('ext')}
          placeholder={texts.GROUPS_INNER_NUM}
          keyboardType="number-pad"
          onChangeText={text => form.handleChange(maskExtension(text), 'ext')}
          handleOnFocus={() => analyticsEvent('edit_group_num')}
        />
      </Section>
    </>
  )
}
