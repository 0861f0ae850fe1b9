import type { Command } from '@/core/session/types'
import { statisticDayUTCFormat, type DateValue } from '@/core/utils/dates'

interface Range {
  dateFrom: DateValue
  dateTo: DateValue
}

/** Incoming, outgoing, missed and all calls of one day, week or month, and a fifth count. */
export type CallsSlot = number[] | null

export interface StatisticCallsData {
  data?: CallsSlot[]
  /** Start and end of each slot, UTC. */
  interval?: [start: string, end: string][]
}

/** Under each employee's login: 13 counts and seconds; `n` and `l` hold names and positions. */
export interface StatisticEmployeeData {
  data?: Record<string, number[]>
  n?: Record<string, string>
  l?: Record<string, string>
}

export interface StatisticPhonesData {
  /** By company number: incoming, missed, unique callers, unique callers missed. */
  total?: Record<string, number[]>
}

const bounds = ({ dateFrom, dateTo }: Range) => ({
  start: statisticDayUTCFormat(dateFrom),
  end: statisticDayUTCFormat(dateTo),
})

/** Calls for each day ("d"), week ("w") or month ("m"). */
export function loadStatisticCalls({
  period,
  via,
  ...range
}: Range & { period: 'd' | 'w' | 'm'; via?: string[] }): Command<StatisticCallsData> {
  return { '': 'getstat', type: 'counts', ...bounds(range), period, via }
}

export function loadStatisticEmployee(range: Range): Command<StatisticEmployeeData> {
  return { '': 'getstat', type: 'accounts', ...bounds(range), period: 'd', n: 'true' }
}

export function loadStatisticPhones({ via, ...range }: Range & { via?: string[] }): Command<StatisticPhonesData> {
  return { '': 'getstat', type: 'telnums_stats', ...bounds(range), period: 'd', via }
}
