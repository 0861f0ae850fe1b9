import { byKey, list, maybe, number, or, record, text, type Of } from '@/core/exchange/kinds'
import { reply, type Command } from '@/core/exchange/types'
import { statisticDayUTCFormat, type DateValue } from '@/core/utils/dates'

interface Range {
  dateFrom: DateValue
  dateTo: DateValue
}

/** In all these lists it is the place that tells what a value means. */
const counts = list(or(number, 0))

const ofCalls = record(
  {
    /** Incoming, outgoing, missed and all calls of each day, week or month, and a fifth count; nothing without calls. */
    data: maybe(list(or(maybe(counts), undefined))),
    /** Start and end of each of them, UTC. */
    interval: maybe(list(or(maybe(list(or(text, ''))), undefined))),
  },
  {},
)
export type StatisticCallsData = Of<typeof ofCalls>

const ofEmployees = record(
  {
    /** By login, 13 counts and seconds. */
    data: maybe(byKey(counts)),
  },
  {
    /** Names and positions, by the login's first part. */
    n: byKey(text),
    l: byKey(text),
  },
)
export type StatisticEmployeeData = Of<typeof ofEmployees>

const ofNumbers = record(
  {
    /** By company number: incoming, missed, unique callers, unique callers missed. */
    total: maybe(byKey(counts)),
  },
  {},
)
export type StatisticPhonesData = Of<typeof ofNumbers>

const bounds = ({ dateFrom, dateTo }: Range) => ({
  start: statisticDayUTCFormat(dateFrom),
  end: statisticDayUTCFormat(dateTo),
})

/** Calls for each day ("d"), week ("w") or month ("m"). */
export const loadStatisticCalls = ({ period, via, ...range }: Range & { period: 'd' | 'w' | 'm'; via?: string[] }) =>
  ({
    '': 'getstat',
    type: 'counts',
    ...bounds(range),
    period,
    via,
    [reply]: ofCalls,
  }) satisfies Command

export const loadStatisticEmployee = (range: Range) =>
  ({
    '': 'getstat',
    type: 'accounts',
    ...bounds(range),
    period: 'd',
    n: 'true',
    [reply]: ofEmployees,
  }) satisfies Command

export const loadStatisticPhones = ({ via, ...range }: Range & { via?: string[] }) =>
  ({
    '': 'getstat',
    type: 'telnums_stats',
    ...bounds(range),
    period: 'd',
    via,
    [reply]: ofNumbers,
  }) satisfies Command
