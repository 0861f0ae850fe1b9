import { androidApiLevel } from '@/platform/device'
import { platform } from '@/platform/look'
import type { PlatformName } from '@/platform/look/types'
import { checkNotifications, checkPermission } from '@/platform/permissions'
import type { PermissionName, PermissionStatus } from '@/platform/permissions/types'

export const GRANTED: PermissionStatus = 'granted'
/** Allowed for a part only, for instance for chosen photos. */
export const LIMITED: PermissionStatus = 'limited'
export const DENIED: PermissionStatus = 'denied'
/** Refused for good: only the system's settings can change it. */
export const BLOCKED: PermissionStatus = 'blocked'
export const UNAVAILABLE: PermissionStatus = 'unavailable'

type Use = 'camera' | 'microphone' | 'readPhotos' | 'readContacts' | 'writeToStorage' | 'readAudio' | 'writeAudio'
type Permissions = Partial<Record<Use, PermissionName>>

const iosPermissions: Permissions = {
  camera: 'ios.CAMERA',
  microphone: 'ios.MICROPHONE',
  readPhotos: 'ios.PHOTO_LIBRARY',
  readContacts: 'ios.CONTACTS',
  writeToStorage: 'ios.MEDIA_LIBRARY',
  readAudio: 'ios.MEDIA_LIBRARY',
  writeAudio: 'ios.MEDIA_LIBRARY',
}

const androidPermissions: Permissions = {
  camera: 'android.CAMERA',
  microphone: 'android.RECORD_AUDIO',
  readPhotos: 'android.READ_EXTERNAL_STORAGE',
  readContacts: 'android.READ_CONTACTS',
  writeToStorage: 'android.WRITE_EXTERNAL_STORAGE',
  readAudio: 'android.READ_EXTERNAL_STORAGE',
  writeAudio: 'android.WRITE_EXTERNAL_STORAGE',
}

/** Since Android 13 each kind of file has a permission of its own. */
const FIRST_WITH_MEDIA_PERMISSIONS = 33
const android13Permissions: Permissions = {
  ...androidPermissions,
  readPhotos: 'android.READ_MEDIA_IMAGES',
  writeToStorage: 'android.READ_MEDIA_IMAGES',
  readAudio: 'android.READ_MEDIA_AUDIO',
  writeAudio: 'android.READ_MEDIA_AUDIO',
}

const webPermissions: Permissions = {
  camera: 'web.CAMERA',
  microphone: 'web.MICROPHONE',
  readPhotos: 'web.FILES',
  readContacts: 'web.CONTACTS',
  writeToStorage: 'web.FILES',
  readAudio: 'web.FILES',
  writeAudio: 'web.FILES',
}

export function findPermissions(system: PlatformName, apiLevel: number): Permissions {
  if (system === 'ios') return iosPermissions
  if (system === 'web') return webPermissions
  return apiLevel >= FIRST_WITH_MEDIA_PERMISSIONS ? android13Permissions : androidPermissions
}

/** The permission that each use needs on this device. */
export const permissions = findPermissions(platform, androidApiLevel)

/** Since Android 10 apps keep files, and put them among the downloads, without being allowed to. */
export const needsStoragePermission = platform === 'android' && androidApiLevel <= 28

/** All that a recording has to be allowed. */
export const recordingPermissions = needsStoragePermission
  ? [permissions.microphone, permissions.readAudio, permissions.writeAudio]
  : [permissions.microphone]

/** How things stand, without asking the user. */
export async function getPermissionStatuses() {
  const [gallery, camera, push] = await Promise.all([
    checkPermission(permissions.readPhotos),
    checkPermission(permissions.camera),
    platform === 'ios' ? checkNotifications() : undefined,
  ])
  return { gallery, camera, ...(push && { push }) }
}

/** The names of those that are wholly granted. */
export async function getPermissionList(): Promise<string[]> {
  const statuses = await getPermissionStatuses()
  return Object.entries(statuses).flatMap(([name, status]) => (status === GRANTED ? name : []))
}
