import { readDeviceFacts } from '@/platform/device'
import type { DeviceFacts } from '@/platform/device/types'

/** What the exchange and the metrics collector are told of the device and the app. */
export type ClientInfo = DeviceFacts

let deviceId = 'unknown'

/** The id of this device; known from the first session on, since each one begins with the client information. */
export const getKnownDeviceId = () => deviceId

/** Gathers the facts anew each time: versions, language and font size may have changed. */
export async function getClientInfo(): Promise<ClientInfo> {
  const facts = await readDeviceFacts()
  deviceId = facts.uniqueID
  return facts
}

/** What a browser would call itself; a phone has no such name, so its facts make one. */
export const getUserAgent = ({ bundleID, readableVersion, systemName, systemVersion, model }: ClientInfo) =>
  globalThis.navigator?.userAgent || `${bundleID}/${readableVersion} (${systemName} ${systemVersion}; ${model})`
