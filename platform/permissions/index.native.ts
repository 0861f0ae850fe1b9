import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio'
import { Camera } from 'expo-camera'
import * as Contacts from 'expo-contacts'
import * as ImagePicker from 'expo-image-picker'
import * as Notifications from 'expo-notifications'
import { PermissionsAndroid, type Permission } from 'react-native'
import type { AskNotifications, AskPermission, PermissionName, PermissionStatus } from './types'

interface Reply {
  granted: boolean
  canAskAgain: boolean
  accessPrivileges?: string
}

interface Service {
  check(): Promise<PermissionStatus>
  request(): Promise<PermissionStatus>
}

function read({ granted, canAskAgain, accessPrivileges }: Reply): PermissionStatus {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

const service = (check: () => Promise<Reply>, request: () => Promise<Reply>): Service => ({
  check: async () => read(await check()),
  request: async () => read(await request()),
})

/** Android tells only when asking whether the user has refused for good. */
const androidService = (permission: Permission): Service => ({
  check: async () => ((await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'),
  async request() {
    const answer = await PermissionsAndroid.request(permission)
    return answer === 'never_ask_again' ? 'blocked' : answer
  },
})

/** The user chooses each file in the system's own picker. Google Play takes no app that asks for all of them. */
const alwaysGranted: Service = { check: async () => 'granted', request: async () => 'granted' }

const camera = service(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync)
const microphone = service(getRecordingPermissionsAsync, requestRecordingPermissionsAsync)
const contacts = service(Contacts.getPermissionsAsync, Contacts.requestPermissionsAsync)
const photos = service(
  () => ImagePicker.getMediaLibraryPermissionsAsync(),
  () => ImagePicker.requestMediaLibraryPermissionsAsync(),
)

const services: Partial<Record<PermissionName, Service>> = {
  'ios.CAMERA': camera,
  'ios.MICROPHONE': microphone,
  'ios.PHOTO_LIBRARY': photos,
  'ios.CONTACTS': contacts,
  'android.CAMERA': camera,
  'android.RECORD_AUDIO': microphone,
  'android.READ_CONTACTS': contacts,
  'android.READ_MEDIA_IMAGES': alwaysGranted,
  'android.READ_MEDIA_AUDIO': alwaysGranted,
  'android.READ_EXTERNAL_STORAGE': androidService('android.permission.READ_EXTERNAL_STORAGE'),
  'android.WRITE_EXTERNAL_STORAGE': androidService('android.permission.WRITE_EXTERNAL_STORAGE'),
}

/** Looks without asking the user. */
export const checkPermission: AskPermission = async name => (name && services[name]?.check()) || 'unavailable'

/** Asks the user, if the system still lets us. */
export const requestPermission: AskPermission = async name => (name && services[name]?.request()) || 'unavailable'

export const checkNotifications: AskNotifications = async () => read(await Notifications.getPermissionsAsync())

/** Android covers the app with a screen of its own for each question, also where nothing is left to be asked. */
export const requestNotifications: AskNotifications = async () => {
  const status = await checkNotifications()
  if (status !== 'denied') return status
  const ios = { allowAlert: true, allowBadge: true, allowSound: true }
  return read(await Notifications.requestPermissionsAsync({ ios }))
}
