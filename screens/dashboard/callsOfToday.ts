import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import type { DateRange } from '@/core/filters/historyFilters'
import { isHistoryExist } from '@/core/requests/history'
import { loadStatisticCalls, type StatisticCallsData } from '@/core/requests/statistics'
import type { Answer } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { companyNow, endOfDay, setTzoDate, startOfDay } from '@/core/utils/dates'
import type { CallsCount } from './chart/plan'

export interface CallsOfToday {
  /** False for a company that has never had a call. */
  hasHistory: boolean
  /** Missing on a day without calls. */
  counts?: CallsCount
  loadedAt: Date
}

/** What the company has called so far. `tzo` leads from its clock to UTC. `shown`: the day's figures that are known already. */
export async function loadCallsOfToday(
  ask: Ask,
  tzo: number | undefined,
  shown?: CallsOfToday,
): Promise<Answer<CallsOfToday>> {
  const known = await ask(isHistoryExist())
  if (!known.ok) return known
  if (!known.data.exists) return { ok: true, data: { hasHistory: false, loadedAt: companyNow() } }

  const answer = await ask(loadStatisticCalls({ ...getCallsDataParm({ gotoDate: 0, tzo }), period: 'd' }))
  if (!answer.ok && answer.reason !== 'refused') return answer
  if (!answer.ok) {
    crashlyticsLogMessage('@@@ getDashboardCalls err')
    crashLog('getDashboardCalls', answer.error)
    if (shown?.counts) return answer
  }
  const counts = answer.ok ? readCounts(answer.data) : undefined
  return { ok: true, data: { hasHistory: true, counts, loadedAt: companyNow() } }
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
