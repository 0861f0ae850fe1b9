import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useTexts } from '@/texts/useTexts'
import { buyIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { Greeting } from '../../shared/greeting/Greeting'
import { blockerPopup } from '../editor/blockerPopup'
import { useCallerServices } from './useCallerServices'
import { usePatienceDraft, type PatienceProps } from './usePatienceDraft'

/** The same for older exchanges, which tell nobody his place in the queue. */
export function GroupAdvancedSettings(props: PatienceProps) {
  const { adv, isManager = false } = props
  const texts = useTexts()
  const theme = useTheme()
  const lacksCallback = useCallerServices()?.callbackAvailable === false
  const { isOn, hasCallback, change, kind, greeting } = usePatienceDraft(props, false)

  useOpened('GroupAdvancedSettings', ampEvents.SETTINGS_GROUP_ADVANCED)

  function toggle(isNowOn: boolean) {
    analyticsEvent('switch_impatient', 'action', isNowOn ? 'on' : 'off')
    const st = isNowOn === !!adv.st ? adv.st : isNowOn || null
    change({ st, cb: adv.cb })
  }
  function choose(cb: boolean) {
    analyticsEvent('impatient_type', 'type', cb ? 'callback' : 'busy')
    change({ cb })
  }
  function refuse() {
    analyticsEvent('cant_choose_impatient', 'type', 'callback')
    blockerPopup('EFFECTIVE_SALE', isManager)
  }

  const callbackRow = { testID: 'patience_callback', disableBottomLine: true }
  return (
    <Page title={texts.GROUP_ADVANCED} back={{ reportedAs: 'GroupAdvancedSettings' }}>
      <SwitchPane testID="patience_on" title={texts.ON} value={isOn} onValueChange={toggle} />
      <HorisontalLine large={isOn} />
      {isOn && (
        <>
          <ChoiceRow
            testID="patience_wait"
            title={texts.GROUP_ADV_INFO}
            isChosen={!hasCallback}
            onPress={() => choose(false)}
          />
          {lacksCallback ? (
            <UniversalRow
              {...callbackRow}
              leftText={texts.GROUP_ADV_VM_INFO}
              rightIcon={buyIcon(theme)}
              onPress={refuse}
            />
          ) : (
            <ChoiceRow
              {...callbackRow}
              title={texts.GROUP_ADV_VM_INFO}
              isChosen={hasCallback}
              onPress={() => choose(true)}
            />
          )}
          <HorisontalLine large />
          {greeting.isCustomSelected && <CommonTitle>{texts.GROUP_ADV_CLIENT_MESSAGE}</CommonTitle>}
          <Greeting key={kind} {...greeting} />
        </>
      )}
    </Page>
  )
}
