import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
} from '@react-native-firebase/messaging'
import * as Notifications from 'expo-notifications'
import { Platform } from 'react-native'
import { hasFirebase } from '../firebase'
import { quietly } from '../quietly'
import type { Push, PushMessage } from './types'

const noSubscription = () => {}

const read = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data: data ?? {},
})

/** iOS asks for the notices of messages as well, which `onMessage` hears of and shows itself. */
const isFromOutside = (trigger: Notifications.NotificationTrigger) =>
  !!trigger && 'type' in trigger && trigger.type === 'push'

export const push: Push = {
  prepare({ id, name, description }) {
    Notifications.setNotificationHandler({
      async handleNotification({ request }) {
        const isOurs = !isFromOutside(request.trigger)
        return { shouldShowBanner: isOurs, shouldShowList: isOurs, shouldPlaySound: isOurs, shouldSetBadge: isOurs }
      },
    })
    if (Platform.OS !== 'android') return
    quietly(() =>
      Notifications.setNotificationChannelAsync(id, {
        name,
        description,
        importance: Notifications.AndroidImportance.HIGH,
        sound: 'default',
        enableVibrate: true,
      }),
    )
  },
  getToken: async () => (hasFirebase() ? getToken(getMessaging()) : undefined),
  onTokenChange: listener => (hasFirebase() ? onTokenRefresh(getMessaging(), listener) : noSubscription),
  onMessage: listener =>
    hasFirebase() ? onMessage(getMessaging(), message => listener(read(message))) : noSubscription,
  onOpened(listener) {
    if (!hasFirebase()) return noSubscription
    let told: string | undefined
    /** iOS tells of the message that has started the app in both ways. */
    const tell = (message: RemoteMessage | null) => {
      if (!message || (told && told === message.messageId)) return
      told = message.messageId
      listener(read(message))
    }
    quietly(async () => tell(await getInitialNotification(getMessaging())))
    return onNotificationOpenedApp(getMessaging(), tell)
  },
  showNotice({ title, body, channelId }) {
    const trigger = Platform.OS === 'android' ? { channelId } : null
    quietly(() => Notifications.scheduleNotificationAsync({ content: { title, body }, trigger }))
  },
}
