import { expo } from '../../app.json'
import { getCountry, getLanguageTags, getTimeZone } from '../locales'
import { storage } from '../storage'
import { uuid } from '../uuid'
import type { AppName, AppVersion, GetDeviceId, ReadDeviceFacts } from './types'

const UNKNOWN = 'unknown'
const DEVICE_ID_KEY = 'DEVICE_ID'

export const appVersion: AppVersion = expo.version
export const appName: AppName = process.env.EXPO_PUBLIC_APP_NAME || expo.name

/** Android's API level; 0 on other systems. */
export const androidApiLevel = 0

const deviceLocale = getLanguageTags()[0] ?? UNKNOWN

let deviceId: Promise<string> | undefined

async function readDeviceId() {
  const id = (await storage.get(DEVICE_ID_KEY)) ?? uuid()
  await storage.remember(DEVICE_ID_KEY, id) // a full browser gets another id next time
  return id
}

export const getDeviceId: GetDeviceId = () => (deviceId ??= readDeviceId())

export const readDeviceFacts: ReadDeviceFacts = async () => ({
  firstInstallTime: 0,
  lastUpdateTime: 0,
  bundleID: UNKNOWN,
  readableVersion: appVersion,
  version: appVersion,
  buildNumber: UNKNOWN,
  buildID: UNKNOWN,
  installReferrer: UNKNOWN,
  systemName: 'web',
  systemVersion: UNKNOWN,
  manufacturer: UNKNOWN,
  brand: UNKNOWN,
  model: UNKNOWN,
  isTablet: false,
  deviceType: 'Browser',
  deviceID: UNKNOWN,
  serialNumber: UNKNOWN,
  uniqueID: await getDeviceId(),
  deviceLocale,
  deviceCountry: getCountry(),
  timezone: getTimeZone(),
  carrier: UNKNOWN,
  fontScale: 1,
})
