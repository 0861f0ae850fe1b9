/** What the device says of itself. A browser answers "unknown" where it knows nothing. */
export interface DeviceFacts {
  /** Milliseconds since the epoch. */
  firstInstallTime: number
  lastUpdateTime: number
  bundleID: string
  readableVersion: string
  version: string
  buildNumber: string
  buildID: string
  installReferrer: string
  systemName: string
  systemVersion: string
  manufacturer: string
  brand: string
  model: string
  isTablet: boolean
  deviceType: string
  deviceID: string
  serialNumber: string
  uniqueID: string
  deviceLocale: string
  deviceCountry: string
  timezone: string
  carrier: string
  fontScale: number
}

/** The app's version, for instance "1.0.0". */
export type AppVersion = string

/** What the app is called on the device; "" where the system doesn't tell. */
export type AppName = string

/** The id of this device for this app; the same at each start. */
export type GetDeviceId = () => Promise<string>

export type ReadDeviceFacts = () => Promise<DeviceFacts>
