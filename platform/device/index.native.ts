import * as Application from 'expo-application'
import * as Cellular from 'expo-cellular'
import * as Device from 'expo-device'
import { PixelRatio, Platform } from 'react-native'
import { getCountry, getLanguageTags, getTimeZone } from '../locales'
import { storage } from '../storage'
import { uuid } from '../uuid'
import type { AppName, AppVersion, GetDeviceId, ReadDeviceFacts } from './types'

const UNKNOWN = 'unknown'
const DEVICE_ID_KEY = 'DEVICE_ID'

export const appVersion: AppVersion = Application.nativeApplicationVersion ?? ''
export const appName: AppName = Application.applicationName ?? ''

/** Android's API level; 0 on other systems. */
export const androidApiLevel = Platform.OS === 'android' ? Platform.Version : 0

const deviceLocale = getLanguageTags()[0] ?? UNKNOWN

let deviceId: Promise<string> | undefined

async function makeDeviceId() {
  const known = await storage.get(DEVICE_ID_KEY)
  if (known) return known

  const created = uuid()
  await storage.remember(DEVICE_ID_KEY, created)
  return created
}

async function readDeviceId() {
  const own = Platform.OS === 'android' ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()
  // iOS has no id to give between a restart and the first unlocking.
  return own || makeDeviceId()
}

export const getDeviceId: GetDeviceId = () => (deviceId ??= readDeviceId().catch(() => UNKNOWN))

/** One fact that the device refuses must not cost all the others. */
const orElse = <Fact>(fact: Promise<Fact | null>, otherwise: Fact): Promise<Fact> =>
  fact.then(
    value => value ?? otherwise,
    () => otherwise,
  )

const readReferrer = () =>
  Platform.OS === 'android' ? orElse(Application.getInstallReferrerAsync(), UNKNOWN) : Promise.resolve(UNKNOWN)

export const readDeviceFacts: ReadDeviceFacts = async () => {
  const [installed, updated, installReferrer, uniqueID, carrier] = await Promise.all([
    orElse(Application.getInstallationTimeAsync(), new Date(0)),
    orElse(Application.getLastUpdateTimeAsync(), new Date(0)),
    readReferrer(),
    getDeviceId(),
    orElse(Cellular.getCarrierNameAsync(), UNKNOWN),
  ])
  const buildNumber = Application.nativeBuildVersion ?? UNKNOWN

  return {
    firstInstallTime: installed.getTime(),
    lastUpdateTime: updated.getTime() || installed.getTime(),
    bundleID: Application.applicationId ?? UNKNOWN,
    readableVersion: `${appVersion}.${buildNumber}`,
    version: appVersion,
    buildNumber,
    buildID: Device.osBuildId ?? UNKNOWN,
    installReferrer,
    systemName: Device.osName ?? UNKNOWN,
    systemVersion: Device.osVersion ?? UNKNOWN,
    manufacturer: Device.manufacturer ?? UNKNOWN,
    brand: Device.brand ?? UNKNOWN,
    model: Device.modelName ?? UNKNOWN,
    isTablet: Device.deviceType === Device.DeviceType.TABLET,
    deviceType: Device.deviceType === Device.DeviceType.TABLET ? 'Tablet' : 'Handset',
    deviceID: String(Device.modelId ?? Device.designName ?? UNKNOWN),
    serialNumber: UNKNOWN, // neither system tells it to apps any more
    uniqueID,
    deviceLocale,
    deviceCountry: getCountry(),
    timezone: getTimeZone(),
    carrier,
    fontScale: PixelRatio.getFontScale(),
  }
}
