import { useRef } from 'react'
import { Keyboard, type TextInput } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { useHandBack, useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { SelectRow } from '@/ui/rows/SelectRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { Section } from '@/ui/texts/Section'
import { askToDropNumber, OutsideNumber } from '../../shared/OutsideNumber'
import { getTimeoutActions, getTimeoutIntervals, toChoices, type TimeoutAction } from '../departmentWords'
import type { GroupTimeoutSetting } from '../editor/groupValues'
import { TargetSection } from './TargetSection'
import { useTimeoutDraft, type TimeoutDraft } from './useTimeoutDraft'
import { VoicemailMessage } from './VoicemailMessage'

export interface GroupTimeoutSettingsProps {
  /** None while the department is being made. */
  groupId?: string
  timeout: GroupTimeoutSetting
  /** Gets the setting as it stands when the user leaves, if it leads anywhere. */
  onSaveTimeOut: (timeout: GroupTimeoutSetting) => void
}

/** What becomes of calls that nobody in the department answers. */
export function GroupTimeoutSettings({ groupId, timeout, onSaveTimeOut }: GroupTimeoutSettingsProps) {
  const texts = useTexts()
  const scene = useScene()
  const number = useRef<TextInput>(null)
  const draft = useTimeoutDraft(timeout, groupId)
  const { action, result } = draft

  useOpened('Settings GroupTimeoutSettings', ampEvents.SETTINGS_GROUP_TIMEOUT)
  useHandBack(() => result && onSaveTimeOut(result))

  async function leave() {
    Keyboard.dismiss()
    if (result || action !== 'telnum' || (await askToDropNumber())) scene.close()
    else number.current?.focus()
  }

  return (
    <Page
      isForm
      title={texts.GROUPS_NO_ANS_ACTION_SHORT}
      back={{ reportedAs: 'GroupTimeoutSettings' }}
      onBack={() => void leave()}
    >
      <SelectRow
        testID="timeout_interval"
        title={texts.GROUPS_TIMEOUT_TIME}
        items={toChoices(getTimeoutIntervals())}
        selectedKey={draft.tm}
        rightTextWidth={150}
        onOpen={TrackPlayerManager.clear}
        onSelect={draft.chooseInterval}
      />
      <Actions draft={draft} />
      {action === 'telnum' && (
        <Section title={texts.GROUP_TIMEOUT_TELNUM} help={texts.GROUP_TIMEOUT_TELNUM_TEXT}>
          <OutsideNumber
            ref={number}
            testID="timeout_number"
            placeholder={texts.GROUP_TIMEOUT_TELNUM_TITLE}
            number={draft.number}
            onChange={draft.setNumber}
            onFocus={TrackPlayerManager.clear}
          />
        </Section>
      )}
      {action === 'acc_group' && <TargetSection draft={draft} />}
      <VoicemailMessage draft={draft} hadOwn={!!timeout.vm} />
    </Page>
  )
}

const actions = ['vm', 'telnum', 'acc_group'] as const
const eventTypes: Record<TimeoutAction, string> = { vm: 'callback', telnum: 'number', acc_group: 'onduty' }

function Actions({ draft }: { draft: TimeoutDraft }) {
  const texts = useTexts()
  function press(action: TimeoutAction) {
    TrackPlayerManager.clear()
    analyticsEvent('no_answer_type', 'type', eventTypes[action])
    if (action !== draft.action) draft.choose(action)
  }
  return (
    <>
      <Section hasRows title={texts.GROUPS_TIMEOUT_TODO}>
        {actions.map(action => (
          <ChoiceRow
            key={action}
            testID={`timeout_${action}`}
            title={getTimeoutActions()[action]}
            isChosen={action === draft.action}
            disableBottomLine={action === 'acc_group'}
            nextSceneKey={action === 'acc_group' ? 'groupSelectTimeout' : undefined}
            onPress={() => press(action)}
          />
        ))}
      </Section>
      <HorisontalLine large />
    </>
  )
}
