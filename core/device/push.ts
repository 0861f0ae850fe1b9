import { crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { PARTNER, PUSH_ANDROID_CHANNEL_ID } from '@/core/config/constants'
import { record, text, type Of } from '@/core/exchange/kinds'
import { receive } from '@/core/exchange/receive'
import { findUnsaved, forgetUnsaved } from '@/core/form/unsaved'
import { askFirst } from '@/core/router/messages'
import { SESSION_SETTINGS_PUSH_DATA_ADD, SESSION_SETTINGS_SET_PUSH_TOKEN } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { GRANTED, LIMITED } from '@/core/utils/permissions'
import { maskPhone, readablePhone } from '@/core/utils/phones'
import { androidApiLevel } from '@/platform/device'
import { platform } from '@/platform/look'
import { checkNotifications, requestNotifications } from '@/platform/permissions'
import type { AskNotifications, PermissionStatus } from '@/platform/permissions/types'
import { push } from '@/platform/push'
import type { PushMessage } from '@/platform/push/types'
import { currentTexts } from '@/texts/table'

type HearStatus = (status: PermissionStatus) => void

const FIRST_ANDROID_THAT_ASKS = 33

export function initPush() {
  push.prepare({
    id: PUSH_ANDROID_CHANNEL_ID,
    name: `${PARTNER}_push_channel`,
    description: 'A channel to categorise your notifications',
  })
}

const missedCall = record({}, { title: text, body: text, data: record({}, { date: text, data_from: text }) })
type MissedCallMessage = Of<typeof missedCall>

const read = (message: PushMessage): MissedCallMessage => receive(missedCall, message, 'push message').value ?? {}

/** Follows the messages and the token. Returns the way to stop. */
export function pushProcess() {
  const stops = [
    push.onMessage(message => {
      const { title, body } = read(message)
      if (title || body) push.showNotice({ title, body, channelId: PUSH_ANDROID_CHANNEL_ID })
    }),
    push.onOpened(message => void keepOpened(read(message))),
    push.onTokenChange(pushToken => store.dispatch({ type: SESSION_SETTINGS_SET_PUSH_TOKEN, pushToken })),
  ]
  return () => stops.forEach(stop => stop())
}

/** The history opens the missed call that the notice told of, as soon as a user is signed in. */
async function keepOpened({ data: { date: time = '', data_from: tn = '' } = {} }: MissedCallMessage) {
  analyticsEvent('push_open')
  if (!tn || Number.isNaN(Date.parse(time))) return // it told of something else
  if ((await findUnsaved()) && !(await askToLeaveForm(tn))) return
  store.dispatch({ type: SESSION_SETTINGS_PUSH_DATA_ADD, push: { time, tn } })
}

async function askToLeaveForm(caller: string) {
  const isSure = await askFirst({
    icon: { name: 'warning' },
    title: currentTexts.HISTORY_CARD_MISSED_CALL,
    text: readablePhone(maskPhone(caller)),
    confirm: currentTexts.DONT_SAVE,
    red: true,
  })
  if (isSure) forgetUnsaved()
  return isSure
}

async function isAllowed(ask: AskNotifications, hearStatus?: HearStatus) {
  const needsNoPermission = platform === 'android' && androidApiLevel < FIRST_ANDROID_THAT_ASKS
  try {
    const status = needsNoPermission ? GRANTED : await ask()
    hearStatus?.(status)
    return status === GRANTED || status === LIMITED
  } catch {
    return false
  }
}

let questions = 0

/** Whether the user is being asked for notices just now. */
export const isAskingForPush = () => questions > 0

/** Asks the user for notices if the system still lets us. */
export async function getPushPermission(hearStatus?: HearStatus) {
  questions++
  const isGranted = await isAllowed(requestNotifications, hearStatus)
  questions--
  return isGranted
}

/** Looks without asking. */
export const checkPushPermission = (hearStatus?: HearStatus) => isAllowed(checkNotifications, hearStatus)

/** Brings the device's push token into the state, if the user wants push messages and allows notices. */
export async function getPushToken(enabled: boolean) {
  if (!enabled || !(await getPushPermission())) return
  try {
    const pushToken = await push.getToken()
    const known = store.getState().sessionSettings.pushToken
    if (pushToken && pushToken !== known) store.dispatch({ type: SESSION_SETTINGS_SET_PUSH_TOKEN, pushToken })
  } catch (error) {
    crashlyticsLogMessage(`@@@ TOKEN error=${error}`)
  }
}
