import type { CallCounts, CallRecord, HistoryPage } from '@/core/requests/history'
import { toDomainTime } from '@/core/utils/dates'
import type { DayTitle, ListRow } from './types'

export const isDay = (row: ListRow): row is DayTitle => 'day' in row

export const isCall = (row: ListRow | undefined): row is CallRecord => row !== undefined && 'uid' in row

export const callsOf = (rows: readonly ListRow[]) => rows.filter(isCall)

/** The calls of an answer, which has them by days of its own. */
export const readCalls = ({ Calls }: HistoryPage) => Calls.flatMap(([, callsOfDay]) => callsOfDay)

/** Continues the list with older calls. `tzo`: the domain's offset from UTC, for the days are its own. */
export function appendCalls(rows: readonly ListRow[], calls: readonly CallRecord[], tzo?: number): ListRow[] {
  const longer = [...rows]
  let lastDay = rows.findLast(isDay)?.day
  for (const call of calls) {
    const day = toDomainTime(call.s, tzo).format('YYYY-MM-DD')
    if (day !== lastDay) longer.push(...(lastDay ? [{ endOf: lastDay }] : []), { day })
    longer.push(call)
    lastDay = day
  }
  return longer
}

/** At the end of its list an exchange may answer with the last call once more. */
export function repeatsLastCall(rows: readonly ListRow[], [call, ...others]: readonly CallRecord[]): boolean {
  const last = rows.at(-1)
  return !!call && others.length === 0 && isCall(last) && last.tn === call.tn && last.s === call.s
}

/** How many calls of the filter's type there are; undefined when the exchange doesn't say. */
export function countCalls(htype: string, counts: CallCounts | undefined): number | undefined {
  if (!counts) return undefined
  if (htype === 'inner') return (counts.total ?? 0) - (counts.noanswer ?? 0)
  return htype === 'in' || htype === 'out' || htype === 'missed' || htype === 'noanswer' ? counts[htype] : counts.total
}
