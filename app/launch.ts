import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeAddUserProp, amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent, initLogService, setAnalyticProps } from '@/core/analytics/events'
import { prepareReport } from '@/core/analytics/sentEvents'
import { RELEASE, SENTRY_DSN } from '@/core/config/constants'
import {
  isDeviceContactsAvailable,
  setContactSynchronizationEnabled,
  storeDeviceContacts,
} from '@/core/device/contacts'
import { checkPushPermission, getPushPermission, getPushToken, isAskingForPush, pushProcess } from '@/core/device/push'
import { ask } from '@/core/exchange/ask'
import { setPushSettings } from '@/core/requests/push'
import { SceneRouter } from '@/core/router'
import { addDateActivityFlagActions, setPushEnabled } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { getPermissionList } from '@/core/utils/permissions'
import { usageAnalytics } from '@/platform/analyticsServices'
import { appState, type AppActivity } from '@/platform/appState'
import { crashReports } from '@/platform/crashReports'
import { getDeviceId } from '@/platform/device'
import { platform } from '@/platform/look'
import { hideSplashScreen, lightenNavigationKeys, lockPortrait } from '@/platform/systemWindow'

/** Runs once, when the app is first drawn. Nothing here waits for anything else. Returns the way to stop what lasts. */
export function launch() {
  hideSplashScreen()
  void initLogService()
  usageAnalytics.event('App was launched', prepareReport('usage', 'App was launched'))
  lightenNavigationKeys()
  lockPortrait()
  void getDeviceId().then(profileid => setAnalyticProps({ profileid }))
  const stopPush = pushProcess()
  void updatePushToken(checkPushPermission)
  void updateContacts()
  if (RELEASE) crashReports.start(SENTRY_DSN)
  if (platform !== 'ios') void reportOpened() // iOS tells of the first time in front as well
  return stopPush
}

/** Reacts to the app coming to the front and leaving it. */
export const followAppState = () =>
  appState.subscribe(state => {
    if (state === 'active') comeToFront()
    else leaveFront(state)
  })

/** The system's question for notices covers the app. Whoever has asked goes on with the answer. */
let isCovered = false

function comeToFront() {
  const { pushEnabled } = store.getState().settings
  if (!isCovered) void updatePushToken(pushEnabled ? getPushPermission : checkPushPermission)
  store.dispatch(addDateActivityFlagActions(true))
  void updateContacts()
  void reportOpened()
}

function leaveFront(state: AppActivity) {
  isCovered = isAskingForPush()
  store.dispatch(addDateActivityFlagActions(false))
  if (platform === 'ios' && state === 'background') return // it was inactive before, and has been reported

  analyticsEvent('hide_app', 'screen')
  amplitudeEvent(ampEvents.HIDE_APP, { screen: SceneRouter.currentScene })
  amplitudeEvent(ampEvents.SESSION_STOP, {}, { '[Account] Last visit': new Date().toISOString().slice(0, 10) })
}

/** Without permission for notices the exchange hears that this device wants no push messages. */
async function updatePushToken(isAllowed: () => Promise<boolean>) {
  if (await isAllowed()) return getPushToken(store.getState().settings.pushEnabled)

  const { ws } = store.getState().login
  if (!ws) return
  const answer = await ask(ws, setPushSettings({ enabled: false }))
  if (answer.ok) store.dispatch(setPushEnabled(false))
}

async function updateContacts() {
  try {
    if (!(await isDeviceContactsAvailable(true))) setContactSynchronizationEnabled(false)
    else if (store.getState().settings.contactSynchronizationEnabled) await storeDeviceContacts()
  } catch {
    // The phone book can't be read just now: the names copied last time stay.
  }
}

async function reportOpened() {
  analyticsEvent('open_app', 'screen')
  amplitudeEvent(ampEvents.OPEN_APP, { screen: SceneRouter.currentScene })
  const permissions = await getPermissionList().catch(() => [])
  amplitudeAddUserProp('[Account] Total sessions', 1)
  amplitudeEvent(ampEvents.SESSION_START, {}, { '[Account] Permissions': permissions })
}
