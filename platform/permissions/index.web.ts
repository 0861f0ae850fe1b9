import type { AskNotifications, AskPermission, PermissionStatus } from './types'

const devices = {
  'web.CAMERA': { name: 'camera', wanted: { video: true } },
  'web.MICROPHONE': { name: 'microphone', wanted: { audio: true } },
} as const

const statuses: Record<PermissionState, PermissionStatus> = { granted: 'granted', prompt: 'denied', denied: 'blocked' }

/** A browser has neither a phone book nor push messages; a journey lays them into the page before it loads. */
const whenLaid = (name: 'phoneBook' | 'pushToken'): PermissionStatus => (name in globalThis ? 'granted' : 'unavailable')

/** The user chooses each picture and file himself: there is nothing to allow. */
const alwaysGranted = 'web.FILES'

const findDevice = (name: string | undefined) =>
  name === 'web.CAMERA' || name === 'web.MICROPHONE' ? devices[name] : undefined

export const checkPermission: AskPermission = async name => {
  if (name === alwaysGranted) return 'granted'
  if (name === 'web.CONTACTS') return whenLaid('phoneBook')
  const device = findDevice(name)
  if (!device || !navigator.mediaDevices) return 'unavailable'
  try {
    return statuses[(await navigator.permissions.query({ name: device.name as PermissionName })).state]
  } catch {
    return 'denied' // some browsers only tell when asked for the device itself
  }
}

export const requestPermission: AskPermission = async name => {
  if (name === alwaysGranted) return 'granted'
  if (name === 'web.CONTACTS') return whenLaid('phoneBook')
  const device = findDevice(name)
  if (!device || !navigator.mediaDevices) return 'unavailable'
  try {
    const stream = await navigator.mediaDevices.getUserMedia(device.wanted)
    stream.getTracks().forEach(track => track.stop())
    return 'granted'
  } catch (error) {
    // Who has only closed the question may be asked again.
    return error instanceof DOMException && error.name === 'NotFoundError' ? 'unavailable' : checkPermission(name)
  }
}

export const checkNotifications: AskNotifications = async () => whenLaid('pushToken')
export const requestNotifications: AskNotifications = async () => whenLaid('pushToken')
