import { useEffect, useRef, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { checkPushPermission, getPushPermission, getPushToken } from '@/core/device/push'
import type { Failure } from '@/core/exchange/types'
import { useAnswer } from '@/core/loading/useAnswer'
import { useSave } from '@/core/loading/useSave'
import { getMissedCalls, setPushSettings } from '@/core/requests/push'
import { SceneRouter } from '@/core/router'
import { CustomErrorAlert } from '@/core/router/alerts'
import { SETTINGS_SET_PUSH_ENABLED } from '@/core/store/actionTypes'
import { store, useAppSelector } from '@/core/store/store'
import { BLOCKED, getPermissionList, GRANTED, LIMITED } from '@/core/utils/permissions'
import type { PermissionStatus } from '@/platform/permissions/types'
import { currentTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { ShadowedContainer } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { StyledInfo } from '@/ui/texts/Typography'
import { showWayToSettings } from './showWayToSettings'

/** Of several quick moves only the last one counts. */
const SETTLE_MS = 500

/** Whether this device tells of missed calls, and of which. */
export function PushNotifications() {
  const texts = useTexts()
  const { isOn, move } = usePushSwitch()
  const { data } = useAnswer(getMissedCalls())
  const count = (data?.groups?.length ?? 0) + (data?.telnums?.length ?? 0)

  useEffect(() => {
    amplitudeEvent(ampEvents.PUSH_OPEN)
    void checkPushPermission(status => {
      if (status !== BLOCKED) return
      amplitudeEvent(ampEvents.PUSH_ALERT)
      void showWay()
    })
  }, [])

  return (
    <Page title={texts.PUSH} back={{ action: 'settings' }}>
      <ShadowedContainer marginTop={20}>
        <SwitchPane testID="push_missed" title={texts.PUSH_ABOUT_TITLE} value={isOn} onValueChange={move} />
        <HorisontalLine />
        <StyledInfo topMargin={14} paddingBottom={14} paddingLeftRight={16}>
          {texts.PUSH_ABOUT_TEXT_OFF}
        </StyledInfo>
        <HorisontalLine />
        <UniversalRow
          disableBottomLine
          testID="missed_calls"
          leftText={texts.PUSH_TO_MISSED_CALLS}
          rightText={count}
          rightIcon={{ name: 'angle_right', size: 30, color: 'MIST15' }}
          nextSceneKey="missedCalls"
          onPress={() => SceneRouter.open('missedCalls')}
        />
      </ShadowedContainer>
    </Page>
  )
}

const showWay = () =>
  showWayToSettings({
    title: currentTexts.PUSH_ALERT_TITLE,
    text: currentTexts.PUSH_ALERT_TEXT,
    button: currentTexts.PUSH_ALERT_BUTTON,
    onOpen: () => amplitudeEvent(ampEvents.PUSH_ALERT_BUTTON),
  })

/** The switch moves at once; what the exchange says of it comes later, and may put it back. */
function usePushSwitch() {
  const isEnabled = useAppSelector(state => state.settings.pushEnabled)
  const { save } = useSave()
  const [moved, setMoved] = useState<boolean>()
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** Moves are dealt with one after the other. */
  const last = useRef<Promise<void>>(Promise.resolve())
  const isOn = moved ?? isEnabled

  function move(next: boolean) {
    setMoved(next)
    clearTimeout(rest.current)
    rest.current = setTimeout(() => {
      last.current = last.current.then(() => settle(next))
    }, SETTLE_MS)
  }

  async function settle(next: boolean) {
    if (next !== store.getState().settings.pushEnabled) await apply(next)
    setMoved(now => (now === next ? undefined : now)) // unless it has been moved again
  }

  async function apply(enabled: boolean) {
    if (enabled && !(await getPushPermission(reportPermission))) return void showWay()
    await getPushToken(enabled)
    const { pushToken: token } = store.getState().sessionSettings
    if (enabled && !token) return void showFailure()
    const isRefused = (failure: Failure) => failure.reason === 'refused'
    const answer = await save(setPushSettings({ enabled, token: token || undefined }), { isOwn: isRefused })
    if (!answer?.ok) return void (answer && isRefused(answer) && showFailure())
    const pushEnabled = !!answer.data.enabled
    store.dispatch({ type: SETTINGS_SET_PUSH_ENABLED, pushEnabled })
    reportSwitch(enabled)
  }

  return { isOn, move }
}

/** Without a button to try again: the switch has gone back, and can be moved again. */
const showFailure = () =>
  CustomErrorAlert({
    text: currentTexts.WARNING_TEXT,
    currentScene: 'pushNotifications',
    requestName: 'setpushtoken',
  })

function reportSwitch(isOn: boolean) {
  analyticsEvent(isOn ? 'missed_push_on' : 'missed_push_off')
  amplitudeEvent(
    isOn ? ampEvents.PUSH_MISSED_ON : ampEvents.PUSH_MISSED_OFF,
    {},
    { '[Account] Push missed': isOn ? 'on' : 'off' },
  )
}

async function reportPermission(status: PermissionStatus) {
  if (status !== GRANTED && status !== LIMITED) {
    analyticsEvent('push_permission_disallow')
    return amplitudeEvent(ampEvents.PUSH_DISALLOW)
  }
  analyticsEvent('push_permission_allow')
  amplitudeEvent(ampEvents.PUSH_ALLOW, {}, { '[Account] Permissions': await getPermissionList() })
}
