/** "denied": not allowed yet, the user may still be asked. "blocked": only the system's settings can change it. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

/** A system and its own name for the permission. */
export type PermissionName =
  | 'ios.CAMERA'
  | 'ios.MICROPHONE'
  | 'ios.PHOTO_LIBRARY'
  | 'ios.CONTACTS'
  | 'ios.MEDIA_LIBRARY'
  | 'android.CAMERA'
  | 'android.RECORD_AUDIO'
  | 'android.READ_CONTACTS'
  | 'android.READ_MEDIA_IMAGES'
  | 'android.READ_MEDIA_AUDIO'
  | 'android.READ_EXTERNAL_STORAGE'
  | 'android.WRITE_EXTERNAL_STORAGE'
  | 'web.CAMERA'
  | 'web.MICROPHONE'
  | 'web.CONTACTS'
  | 'web.FILES'

/** Answers for one permission; a use that this system has no permission for is "unavailable". */
export type AskPermission = (name: PermissionName | undefined) => Promise<PermissionStatus>

export type AskNotifications = () => Promise<PermissionStatus>
