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

export const push: Push = {
  prepare({ id, name, description }) {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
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
    quietly(async () => {
      const message = await getInitialNotification(getMessaging())
      if (message) listener(read(message))
    })
    return onNotificationOpenedApp(getMessaging(), message => listener(read(message)))
  },
  showNotice({ title, body, channelId }) {
    const trigger = Platform.OS === 'android' ? { channelId } : null
    quietly(() => Notifications.scheduleNotificationAsync({ content: { title, body }, trigger }))
  },
}
