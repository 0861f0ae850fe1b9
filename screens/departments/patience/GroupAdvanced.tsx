import { useEffect, useEffectEvent } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { Section } from '@/ui/texts/Section'
import { Greeting } from '../../shared/greeting/Greeting'
import { QueueSample } from './QueueSample'
import { blockedIcon, tellBlocked } from './tellBlocked'
import { useCallerServices } from './useCallerServices'
import { usePatienceDraft, type PatienceProps } from './usePatienceDraft'

/** What callers who wait long are told and offered: their place in the queue, a callback, a message. */
export function GroupAdvanced(props: PatienceProps) {
  const texts = useTexts()
  const theme = useTheme()
  const services = useCallerServices()
  const { isOn, hasQueue, hasCallback, change, kind, greeting } = usePatienceDraft(props, true)
  const lacksCallback = services?.callbackAvailable === false
  const refuse = (option: 'queue' | 'callback') => tellBlocked(option, theme, services?.tariff ?? '')

  useOpened('GroupAdvancedSettings')
  const takeCallbackBack = useEffectEvent(() => {
    refuse('callback')
    change({ cb: false })
  })
  const isForbidden = isOn && hasCallback && lacksCallback
  useEffect(() => {
    if (isForbidden) takeCallbackBack()
  }, [isForbidden])

  function toggle(st: boolean) {
    analyticsEvent(`switch_impatient_${st ? 'on' : 'off'}`)
    change({ st })
  }
  function toggleCallback(cb: boolean) {
    analyticsEvent(`impatient_callback_${cb ? 'on' : 'off'}`)
    change({ cb })
  }

  return (
    <Page title={texts.GROUP_ADVANCED} back={{ reportedAs: 'GroupAdvancedSettings' }}>
      <SwitchPane testID="patience_on" title={texts.ON} value={isOn} onValueChange={toggle} />
      <HorisontalLine large={isOn} />
      {isOn && (
        <>
          <WaitingRows
            hasQueue={hasQueue}
            isBlocked={services?.queuePosition === false}
            onChange={queue => change({ queue })}
            onBlocked={() => refuse('queue')}
          />
          <HorisontalLine large />
          <Section hasRows title={texts.GROUP_STOP_WAITING_TITLE} help={texts.GROUP_STOP_WAITING_CALLBACK_TEXT}>
            <SwitchPane
              testID="patience_callback"
              title={texts.GROUP_STOP_WAITING_CALLBACK}
              leftIcon={lacksCallback ? blockedIcon(theme) : undefined}
              value={hasCallback}
              onValueChange={toggleCallback}
            />
            <HorisontalLine leftRightMargin />
          </Section>
          <HorisontalLine large marginTop={20} />
          <CommonTitle>{texts.GROUP_ADV_CLIENT_MESSAGE}</CommonTitle>
          <Greeting
            key={kind}
            {...greeting}
            uploadButtonText={texts.LOAD_MESSAGE}
            recordButtonText={texts.RECORD_MESSAGE}
            additionalMessage={hasQueue ? <QueueSample /> : undefined}
          />
        </>
      )}
    </Page>
  )
}

interface WaitingRowsProps {
  hasQueue: boolean
  isBlocked: boolean
  onChange: (hasQueue: boolean) => void
  onBlocked: () => void
}

function WaitingRows({ hasQueue, isBlocked, onChange, onBlocked }: WaitingRowsProps) {
  const texts = useTexts()
  const theme = useTheme()

  function choose(queue: boolean) {
    analyticsEvent('impatient_type', 'type', queue ? 'queue' : 'wait')
    if (queue && isBlocked) onBlocked()
    else onChange(queue)
  }
  const queueRow = { testID: 'patience_queue', disableBottomLine: true, onPress: () => choose(true) }
  return (
    <Section hasRows title={texts.GROUP_WAITING_TITLE}>
      <ChoiceRow
        testID="patience_wait"
        title={texts.GROUP_WAITING_TEXT}
        isChosen={!hasQueue}
        onPress={() => choose(false)}
      />
      {isBlocked ? (
        <UniversalRow {...queueRow} leftText={texts.GROUP_WAITING_TEXT_QUEUE} rightIcon={blockedIcon(theme)} />
      ) : (
        <ChoiceRow {...queueRow} title={texts.GROUP_WAITING_TEXT_QUEUE} isChosen={hasQueue} />
      )}
    </Section>
  )
}
