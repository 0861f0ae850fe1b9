import { productAnalytics } from '@/platform/analyticsServices'
import { storage } from '@/platform/storage'
import { AMPLITUDE_ENABLED, AMPLITUDE_KEY } from '@/core/config/constants'
import { prepareReport } from './sentEvents'

type Properties = Record<string, unknown>

/** When the count of a counted event starts anew: each day, or each time the user comes back. */
export const EXPIRATION_TYPE = { DATE: 'DATE', SESSION: 'SESSION' } as const

type Expiration = (typeof EXPIRATION_TYPE)[keyof typeof EXPIRATION_TYPE]

/** What the user was told in an error popup or screen. */
export const ampErrorTypes = {
  SMTH_WRONG: 'smth went wrong',
  NO_SERVER: 'timeout',
  NO_INTERNET: 'no internet',
} as const

productAnalytics.start(AMPLITUDE_KEY)

/** Reports one event. The field `userId` of the user's properties says who the user is. */
export function amplitudeEvent(name: string, properties: Properties = {}, userProperties: Properties = {}) {
  if (!AMPLITUDE_ENABLED) return
  const { userId, ...others } = userProperties
  if (userId) apmlitudeUserId(userId)
  amplitudeUserProps(others)
  productAnalytics.event(name, prepareReport('product', name, properties) ?? {})
}

export function apmlitudeUserId(id: unknown) {
  productAnalytics.setUserId(String(id))
}

export function amplitudeUserProps(properties: Properties) {
  productAnalytics.changeUser('set', prepareReport('product', 'set user', properties) ?? {})
}

/** Sets a property of the user that has no value yet. */
export function amplitudeSafeUserProp(key: string, value: unknown) {
  productAnalytics.changeUser('setOnce', prepareReport('product', 'set user once', { [key]: value }) ?? {})
}

export function amplitudeAddUserProp(key: string, value: number) {
  productAnalytics.changeUser('add', prepareReport('product', 'add to user', { [key]: value }) ?? {})
}

interface CountedEventRecord {
  date: string | null
  sessionId: string
  count: number
}

const neverCounted: CountedEventRecord = { date: null, sessionId: '', count: 0 }

/** Two events of one name must not read the same count, so each waits for the one before it. */
let lastCounted: Promise<void> = Promise.resolve()

/** Reports an event that tells how often it has happened today, or in this session. */
export function amplitudeCountedEvent(
  name: string,
  properties: Properties = {},
  userProperties: Properties = {},
  expiration: Expiration = EXPIRATION_TYPE.DATE,
): Promise<void> {
  if (!AMPLITUDE_ENABLED) return Promise.resolve()
  lastCounted = lastCounted.then(async () => {
    const count = await countEvent(name, expiration)
    amplitudeEvent(name, { ...properties, count }, userProperties)
  })
  return lastCounted
}

async function countEvent(name: string, expiration: Expiration) {
  const now = new Date()
  const date = [now.getFullYear(), now.getMonth() + 1, now.getDate()].join('-')
  const sessionId = await productAnalytics.getSessionId().catch(() => '')
  const last = await readCount(name)
  const expired = expiration === EXPIRATION_TYPE.DATE ? last.date !== date : last.sessionId !== sessionId
  const next = expired ? { date, sessionId, count: 1 } : { ...last, count: last.count + 1 }
  await storage.remember(name, JSON.stringify(next))
  return next.count
}

async function readCount(name: string): Promise<CountedEventRecord> {
  try {
    const record: unknown = JSON.parse((await storage.get(name)) ?? 'null')
    return { ...neverCounted, ...(record as Partial<CountedEventRecord> | null) }
  } catch {
    return neverCounted
  }
}
