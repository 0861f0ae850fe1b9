import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { askPatiently, refuseFaults } from '@/core/exchange/ask'
import type { Answer, Ask, Session } from '@/core/exchange/types'
import type { DateRange } from '@/core/filters/historyFilters'
import { isHistoryExist } from '@/core/requests/history'
import { loadStatisticCalls, type StatisticCallsData } from '@/core/requests/statistics'
import { companyNow, endOfDay, setTzoDate, startOfDay } from '@/core/utils/dates'
import type { CallsCount } from './chart/plan'

export interface CallsOfToday {
  /** False for a company that has never had a call. */
  hasHistory: boolean
  /** Missing on a day without calls. */
  counts?: CallsCount
  loadedAt: Date
}

/**
 * What the company has called so far. Both questions are sent at once; without a history the figures don't count.
 * `tzo` leads from its clock to UTC. `shown`: the day's figures that are known already.
 */
export async function loadCallsOfToday(
  ask: Ask,
  tzo: number | undefined,
  shown?: CallsOfToday,
): Promise<Answer<CallsOfToday>> {
  const figures = ask(loadStatisticCalls({ ...getCallsDataParm({ gotoDate: 0, tzo }), period: 'd' }))
  const known = await ask(isHistoryExist())
  if (!known.ok) return known
  if (!known.data.exists) return { ok: true, data: { hasHistory: false, loadedAt: companyNow() } }

  const answer = await figures
  if (!answer.ok && answer.reason !== 'refused') return answer
  if (!answer.ok) {
    crashlyticsLogMessage('@@@ getDashboardCalls err')
    crashLog('getDashboardCalls', answer.error)
    if (shown?.counts) return answer
  }
  const counts = answer.ok ? readCounts(answer.data) : undefined
  return { ok: true, data: { hasHistory: true, counts, loadedAt: companyNow() } }
}

const firstLoads = new WeakMap<Session, Promise<Answer<CallsOfToday>>>()

/** Who comes to the tab later than this wants newer figures. */
const FRESH_MS = 5_000

/** Asks right after the sign-in: the exchange answers while the tab is still being drawn. */
export function beginFirstLoad(session: Session, tzo: number | undefined) {
  const load = refuseFaults(() => loadCallsOfToday(command => askPatiently(session, command), tzo))
  firstLoads.set(session, load)
  setTimeout(() => firstLoads.delete(session), FRESH_MS)
}

/** What has come of the load that began before the tab was there, once. Nothing when it got no answer: ask anew. */
export async function takeFirstLoad(session: Session | null) {
  const load = session && firstLoads.get(session)
  if (!load) return undefined
  firstLoads.delete(session)
  const answer = await load
  return answer.ok || answer.reason === 'refused' ? answer : undefined
}

/** The bounds of a day, moved for the exchange. */
export const getCallsDataParm = ({ gotoDate, tzo }: { gotoDate: number; tzo?: number }): DateRange => ({
  dateFrom: setTzoDate(startOfDay(undefined, gotoDate), tzo),
  dateTo: setTzoDate(endOfDay(undefined, gotoDate), tzo),
})

export function readCounts(reply: StatisticCallsData | undefined): CallsCount | undefined {
  if (!reply?.data || checkCallsData(reply)) return undefined
  const [incoming, outgoing, missed] = reply.data[0] ?? []
  return { in: incoming || 0, out: outgoing || 0, missed: missed || 0 }
}

/** Days without calls are sent as null, but keep their bounds. */
const checkCallsData = ({ data, interval }: StatisticCallsData) =>
  !!data && !!interval && data.filter(Boolean).length !== interval.filter(Boolean).length
