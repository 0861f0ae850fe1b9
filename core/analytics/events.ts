import { getClientInfo } from '@/core/config/clientInfo'
import { PARTNER } from '@/core/config/constants'
import { settings } from '@/core/config/settings'
import { appAnalytics, usageAnalytics } from '@/platform/analyticsServices'
import { appState } from '@/platform/appState'
import { getDeviceId } from '@/platform/device'
import { setLastAction } from './crashLog'
import { toSafeJson } from './secrets'
import { prepareReport } from './sentEvents'

type Parameters = Record<string, unknown>

/** The collector's credential travels with each post, so only this very device may do without a certificate. */
const SAFE_ADDRESS = /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1|\[::1\])[:/])/

export async function initLogService() {
  appAnalytics.start()
  const id = await getDeviceId()
  appAnalytics.setUserId(id)
  usageAnalytics.setProfileId(id)
}

/** A login or number as the reports know it: without the signs that it may begin with. */
export const metricaAccount = (value: unknown) => String(value ?? '').replace(/^[+,-]+/, '')

/** Describes the user to both analytics services. */
export function setAnalyticProps(properties: Parameters = {}) {
  const safe = prepareReport('usage', 'user profile', properties) ?? {}
  usageAnalytics.setProfile(safe)
  for (const [name, value] of Object.entries(safe)) appAnalytics.setUserProperty(name, metricaAccount(value || ''))
}

/**
 * Reports a usage event: with a record of parameters, with one key and its value, or plain.
 * The metrics collector hears of all but the first kind.
 */
export function analyticsEvent(name: string | undefined, key: Parameters | string = '', value: unknown = '') {
  if (!name) return
  setLastAction(name) // without the value, which may be a client's name or number
  if (typeof key === 'object') return report(name, key)

  void logMetrica(name, key, value)
  report(name, key !== '' && value !== '' ? { [key]: value } : undefined)
}

function report(name: string, parameters?: Parameters) {
  usageAnalytics.event(name, prepareReport('usage', name, parameters))
  appAnalytics.event(name, prepareReport('app', name, parameters))
}

/** Where the user is, and as whom. */
interface Place {
  page?: string
  account?: string
}

let findPlace = (): Place => ({})

/** The state knows the place of each event, but lies above this floor: it says how to find it. */
export const followPlace = (find: () => Place) => void (findPlace = find)

/** A post takes time that the screen needs to answer the tap that it reports. */
const untilPainted = () => new Promise(resolve => setTimeout(resolve, 50))

/** Posts one event to the metrics collector. Nobody waits for it, and nothing is tried again. */
export async function logMetrica(event: string, type = '', status: unknown = '') {
  const { page } = findPlace()
  const said = { ...(type && { type }), ...(status ? { status: String(status) } : {}) }
  prepareReport('metrics', event, said)
  if (!SAFE_ADDRESS.test(settings.metricsUrl)) return

  try {
    if (appState.current === 'active') await untilPainted()
    const clientInfo = await getClientInfo()
    const { account } = findPlace()
    await fetch(settings.metricsUrl, {
      method: 'POST',
      headers: {
        Authorization: `Basic: ${settings.metricsCredential}`,
        'Content-Type': 'application/json;charset=utf-8',
      },
      body: toSafeJson({ event, partner: PARTNER, page, ...said, clientInfo, account }),
    })
  } catch {
    // A lost event is no reason to disturb anybody.
  }
}
