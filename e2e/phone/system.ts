import { EventEmitter } from 'node:events'
import type { RemoteMessage } from '@react-native-firebase/messaging'
import type { NotificationHandler, NotificationTrigger } from 'expo-notifications'
import { DeviceEventEmitter, Platform } from 'react-native'

export const onWifi = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }

/** What the system tells the app. */
export const system = {
  puts: (app_state: 'active' | 'inactive' | 'background') =>
    DeviceEventEmitter.emit('appStateDidChange', { app_state }),
  turns: (colorScheme: 'dark' | 'light') => DeviceEventEmitter.emit('appearanceChanged', { colorScheme }),
  /** Many networks block the host that it asks. */
  findsInternet: (isInternetReachable: boolean) =>
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', { ...onWifi, isInternetReachable }),
}

/** During a call iOS keeps the sound for itself. */
export const sound = { isRefused: false }

const isIos = Platform.OS === 'ios'

/** How the system treats the app's notices, and the messages that come for it. */
export const notices = {
  permission: { granted: false, canAskAgain: true },
  /** What the user says to the question for them, and how often the app has asked. */
  answer: true,
  questions: 0,
  shown: [] as unknown[],

  /** A message comes while the app is in front. iOS asks the app whether to show it. */
  async brings(message: RemoteMessage) {
    if (isIos) await offer(message.notification, { type: 'push' })
    arrivals.emit('message', message)
  },
  /** The user starts the app with the notice of this message. iOS tells of it in both ways. */
  startsWith(message: RemoteMessage) {
    first = message
    if (isIos) unheard = message
  },
}

const arrivals = new EventEmitter()
let first: RemoteMessage | null = null
/** An event that waits for its first listener. */
let unheard: RemoteMessage | undefined
let refusals = 0
let handler: NotificationHandler | undefined

async function offer(content: unknown, trigger: unknown) {
  const notification = { request: { content, trigger } } as Parameters<NotificationHandler['handleNotification']>[0]
  if ((await handler?.handleNotification(notification))?.shouldShowBanner) notices.shown.push(content)
}

interface Permission {
  granted: boolean
  canAskAgain: boolean
}

/** The question covers the app. Android has a screen for it even where there is nothing left to ask. */
export async function ask(before: Permission, answer: () => Permission) {
  const isOpen = !before.granted && before.canAskAgain
  if (isIos && !isOpen) return before
  system.puts(isIos ? 'inactive' : 'background')
  await new Promise(resolve => setTimeout(resolve, 100))
  const after = isOpen ? answer() : before
  system.puts('active')
  return after
}

function askForNotices() {
  notices.questions++
  return ask(notices.permission, () => {
    if (!notices.answer) refusals++
    return (notices.permission = { granted: notices.answer, canAskAgain: refusals < (isIos ? 1 : 2) })
  })
}

export const expoNotifications = {
  AndroidImportance: {},
  setNotificationHandler: (next: NotificationHandler) => (handler = next),
  setNotificationChannelAsync: async () => {},
  getPermissionsAsync: async () => notices.permission,
  requestPermissionsAsync: askForNotices,
  scheduleNotificationAsync: ({ content, trigger }: { content: unknown; trigger: NotificationTrigger }) =>
    offer(content, trigger),
}

const hear = (event: string) => (_service: unknown, listener: (message: RemoteMessage) => void) => {
  arrivals.on(event, listener)
  return () => arrivals.off(event, listener)
}

export const messaging = {
  getMessaging() {},
  getToken: async () => 'token',
  onTokenRefresh: hear('token'),
  onMessage: hear('message'),
  onNotificationOpenedApp(service: unknown, listener: (message: RemoteMessage) => void) {
    if (unheard) listener(unheard)
    unheard = undefined
    return hear('opened')(service, listener)
  },
  async getInitialNotification() {
    const message = first
    first = null
    return message
  },
}
