/*
 * Draws the rows for members, for unanswered calls and for callers who wait long, each of which
 * leads to a scene of its own. A press puts the keyboard away and opens the scene with the current
 * value and a callback. The callback writes the whole new value into the form under one key, and
 * the row's words are worked out again from `form.values`. The callbacks change only the form;
 * saving is left to the editor's button.
 */
import { Keyboard } from 'react-native'
import { featureConfig } from '@/core/access/featureConfig'
import type { GroupAdvancedOptions } from '@/core/requests/departments'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { FaintRow } from '@/ui/rows/FaintRow'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { Section } from '@/ui/texts/Section'
import {
  countMembers,
  getAdvancedText,
  getTimeoutActions,
  getTimeoutIntervals,
  timeOutAction,
} from '../departmentWords'
import type { GroupForm } from './useGroupForm'

const further = { name: 'angle_right', color: 'MIST15' } as const

interface SectionProps {
  form: GroupForm
}

export function MembersSection({ form }: SectionProps) {
  const texts = useTexts()
  const { members } = form.values
  const count = members.answering.length + members.others.length

  function edit() {
    Keyboard.dismiss()
    // The new value replaces both lists at once: toFields takes the ringing order from
    // `answering`, and the others count as members too.
    SceneRouter.open('groupAccounts', { members, onAccountsAdd: next => form.handleChange(next, 'members') })
  }
  return (
    <Section hasRows title={texts.GROUPS_ACCOUNTS}>
      <FaintRow isFaint={count === 0}>
        <UniversalRow
          testID="group_members"
          leftText={count ? countMembers(count) : texts.GROUPS_NO_ACCOUNTS}
          rightIcon={further}
          nextSceneKey="groupAccounts"
          onPress={edit}
        />
      </FaintRow>
    </Section>
  )
}

export function TimeoutSection({ form }: SectionProps) {
  const texts = useTexts()
  const { timeout } = form.values
  // The action isn't a field of its own but follows from `tmd`: empty gives vm, a leading # gives
  // telnum, the rest acc_group.
  const action = timeOutAction(timeout.tmd)
  const outcomes = {
    vm: texts.GROUPS_SETTINGS_VM,
    telnum: texts.GROUPS_SETTINGS_PHONE,
    acc_group: texts.GROUPS_SETTINGS_ACC,
  }

  function edit() {
    Keyboard.dismiss()
    SceneRouter.open('groupTimeout', {
      groupId: form.loaded.id,
      timeout,
      onSaveTimeOut: next => form.handleChange(next, 'timeout'),
    })
  }
  // An interval that the table lacks, such as 45, gives undefined and is dropped, so the sentence
  // closes up around it.
  const rule = [texts.GROUPS_SETTINGS, getTimeoutIntervals()[timeout.tm], outcomes[action]]
  return (
    <Section hasRows title={texts.GROUPS_NO_ANS_ACTION} help={rule.filter(Boolean).join(' ')}>
      <UniversalRow
        testID="group_timeout"
        leftText={getTimeoutActions()[action]}
        rightIcon={further}
        nextSceneKey="groupTimeout"
        onPress={edit}
      />
    </Section>
  )
}

export function PatienceSection({ form, showEnd }: SectionProps & { showEnd: () => void }) {
  const texts = useTexts()
  const { adv } = form.values
  // Both scenes are opened with the same props, so nothing else here depends on which one it is.
  const scene = featureConfig.serviceQueue ? 'groupAdvancedNew' : 'groupAdvanced'

  function take(next: GroupAdvancedOptions) {
    form.handleChange(next, 'adv')
    // The delay gives the new text time to be drawn; scrolling at once could stop at the old end.
    setTimeout(showEnd, 100) // what it says about them may have grown
  }
  function edit() {
    Keyboard.dismiss()
    showEnd()
    SceneRouter.open(scene, { adv, isManager: form.loaded.isManager, saveAdvanced: take })
  }
  // `cb` may still be set while the options are off, so the help looks at `st` as well.
  return (
    <Section
      hasRows
      title={texts.GROUPS_FOR_CLIENTS}
      help={adv.st && adv.cb ? texts.GROUPS_FOR_CLIENTS_INFO_VM : texts.GROUPS_FOR_CLIENTS_INFO}
    >
      <UniversalRow
        testID="group_patience"
        leftText={getAdvancedText(adv)}
        rightIcon={further}
        nextSceneKey={scene}
        onPress={edit}
      />
    </Section>
  )
}
