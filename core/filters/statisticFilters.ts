/*
 * Names the choices that the statistics can be filtered by, and derives from these constants the
 * types that keep filters consistent. periods.ts turns intervals and periods into dates, the
 * lookup tables turn choices into words for analytics, and `getTypes` turns the call directions
 * into a list with titles and icons.
 */
import type { IconName } from '@/assets/icon_sets/names'
import type { Texts } from '@/texts/keys'
import type { DateRange, ViaSelection } from './historyFilters'

export const STATISTIC_TYPE = { CALLS: 'CALLS', EMPLOYEE: 'EMPLOYEE', PHONES: 'PHONES' } as const

// How many calls share one bar of the calls chart
export const STATISTIC_ATYPE_DAY = 'STATISTIC_ATYPE_DAY'
/**
 * The spelling is part of the value too, and the tests in periods.test.ts build the key from it.
 */
export const STATISTIC_ATYPE_WEEEK = 'STATISTIC_ATYPE_WEEEK'
export const STATISTIC_ATYPE_MONTH = 'STATISTIC_ATYPE_MONTH'

// How far back the calls chart reaches
export const STATISTIC_INTERVAL_THISWEEK = 'STATISTIC_INTERVAL_THISWEEK'
export const STATISTIC_INTERVAL_LASTWEEK = 'STATISTIC_INTERVAL_LASTWEEK'
/**
 * Counted back from today, not from the first of the month: on 31 March it starts on 28 February
 * when the bars are days.
 */
export const STATISTIC_INTERVAL_MONTH = 'STATISTIC_INTERVAL_MONTH'
export const STATISTIC_INTERVAL_3MONTH = 'STATISTIC_INTERVAL_3MONTH'
export const STATISTIC_INTERVAL_YEAR = 'STATISTIC_INTERVAL_YEAR'

/** Stacked bars: the only kind of chart. */
export const STATISTIC_GRAPHIC_GISTO = 'STATISTIC_GRAPHIC_GISTO'

// Periods of the employees' and the numbers' statistics
export const STATISTIC_EMPLOYEE_TODAY = 'STATISTIC_EMPLOYEE_TODAY'
/**
 * periods.ts matches the value as a literal string, not through this constant, whose name is
 * spelled differently.
 */
export const STATISTIC_EMPLOYEE_YESETERDAY = 'STATISTIC_EMPLOYEE_YESTERDAY'
/**
 * Reaches to the end of the week, while the month below ends today: on Wednesday 10 March 2027,
 * with weeks from Monday, 8 to 14 March against 1 to 10 March.
 */
export const STATISTIC_EMPLOYEE_WEEK = 'STATISTIC_EMPLOYEE_WEEK'
export const STATISTIC_EMPLOYEE_LASTWEEK = 'STATISTIC_EMPLOYEE_LASTWEEK'
export const STATISTIC_EMPLOYEE_MONTH = 'STATISTIC_EMPLOYEE_MONTH'
export const STATISTIC_EMPLOYEE_LASTMONTH = 'STATISTIC_EMPLOYEE_LASTMONTH'
/**
 * `refreshEmployeeInterval` leaves the dates of this period alone; those of the others it works
 * out again.
 */
export const STATISTIC_EMPLOYEE_CUSTOM_PERIOD = 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD'

// What the ranking of the employees compares
export const STATISTIC_EMPLOYEE_QUANTITY = 'STATISTIC_EMPLOYEE_QUANTITY'
export const STATISTIC_EMPLOYEE_DURATION = 'STATISTIC_EMPLOYEE_DURATION'

export const STATISTIC_EMPLOYEE_DIRECTION_ALL = 'STATISTIC_EMPLOYEE_DIRECTION_ALL'
export const STATISTIC_EMPLOYEE_DIRECTION_INCOMING = 'STATISTIC_EMPLOYEE_DIRECTION_INCOMING'
export const STATISTIC_EMPLOYEE_DIRECTION_OUTGOING = 'STATISTIC_EMPLOYEE_DIRECTION_OUTGOING'

export const STATISTIC_CALLS_DIRECTION_ALL = 'STATISTIC_CALLS_DIRECTION_ALL'
export const STATISTIC_CALLS_DIRECTION_INCOMING = 'STATISTIC_CALLS_DIRECTION_INCOMING'
export const STATISTIC_CALLS_DIRECTION_OUTGOING = 'STATISTIC_CALLS_DIRECTION_OUTGOING'
export const STATISTIC_CALLS_DIRECTION_MISSED = 'STATISTIC_CALLS_DIRECTION_MISSED'

/**
 * Made of the keys, which also fit the values only as long as both are the same words.
 */
export type StatisticType = keyof typeof STATISTIC_TYPE

export type StatisticAggregation =
  typeof STATISTIC_ATYPE_DAY | typeof STATISTIC_ATYPE_WEEEK | typeof STATISTIC_ATYPE_MONTH

/**
 * Not every pair with an aggregation has a range: the two weeks go only with days, and months only
 * with the year. For other pairs `getFromToDate` gives undefined.
 */
export type StatisticInterval =
  | typeof STATISTIC_INTERVAL_THISWEEK
  | typeof STATISTIC_INTERVAL_LASTWEEK
  | typeof STATISTIC_INTERVAL_MONTH
  | typeof STATISTIC_INTERVAL_3MONTH
  | typeof STATISTIC_INTERVAL_YEAR

/**
 * A new period has to get a word in `selectIntervalState`, or that table won't compile.
 * `getFromToDateInterval` gives no such warning: its default case returns the start of the week up
 * to now.
 */
export type StatisticPeriod =
  | typeof STATISTIC_EMPLOYEE_TODAY
  | typeof STATISTIC_EMPLOYEE_YESETERDAY
  | typeof STATISTIC_EMPLOYEE_WEEK
  | typeof STATISTIC_EMPLOYEE_LASTWEEK
  | typeof STATISTIC_EMPLOYEE_MONTH
  | typeof STATISTIC_EMPLOYEE_LASTMONTH
  | typeof STATISTIC_EMPLOYEE_CUSTOM_PERIOD

export type EmployeeMeasure = typeof STATISTIC_EMPLOYEE_QUANTITY | typeof STATISTIC_EMPLOYEE_DURATION

export type EmployeeDirection =
  | typeof STATISTIC_EMPLOYEE_DIRECTION_ALL
  | typeof STATISTIC_EMPLOYEE_DIRECTION_INCOMING
  | typeof STATISTIC_EMPLOYEE_DIRECTION_OUTGOING

export type CallsDirection =
  | typeof STATISTIC_CALLS_DIRECTION_ALL
  | typeof STATISTIC_CALLS_DIRECTION_INCOMING
  | typeof STATISTIC_CALLS_DIRECTION_OUTGOING
  | typeof STATISTIC_CALLS_DIRECTION_MISSED

/**
 * The bounds are stored beside the period they came from, so except for the custom period they
 * grow old overnight until `refreshEmployeeInterval` replaces them.
 */
export interface EmployeeInterval extends DateRange {
  period: StatisticPeriod
}

/** The saved filter of the statistics by company number. */
export interface PhoneFilters {
  period: StatisticPeriod
  /** First and last moment of the custom period; empty for every other one. */
  interval: [] | [Date, Date]
  /** Count each caller once. */
  unique: boolean
  via?: ViaSelection
}

// The same choices in the words of analytics

export const selectIntervalState: Readonly<Record<StatisticPeriod, string>> = {
  [STATISTIC_EMPLOYEE_TODAY]: 'today',
  [STATISTIC_EMPLOYEE_YESETERDAY]: 'yesterday',
  [STATISTIC_EMPLOYEE_WEEK]: 'this_week',
  [STATISTIC_EMPLOYEE_LASTWEEK]: 'last_week',
  [STATISTIC_EMPLOYEE_MONTH]: 'this_month',
  [STATISTIC_EMPLOYEE_LASTMONTH]: 'last_month',
  [STATISTIC_EMPLOYEE_CUSTOM_PERIOD]: 'custom',
}

/**
 * A full `Record`, so a direction added to the type without a word here is a compile error.
 */
export const selectDirectionKey: Readonly<Record<EmployeeDirection, string>> = {
  [STATISTIC_EMPLOYEE_DIRECTION_ALL]: 'all',
  [STATISTIC_EMPLOYEE_DIRECTION_INCOMING]: 'in',
  [STATISTIC_EMPLOYEE_DIRECTION_OUTGOING]: 'out',
}

export const selectTypeState: Readonly<Record<EmployeeMeasure, string>> = {
  [STATISTIC_EMPLOYEE_QUANTITY]: 'quantity',
  [STATISTIC_EMPLOYEE_DURATION]: 'duration',
}

/**
 * `color` is given as a word such as 'MISSED', not as a color value.
 */
const icon = (name: IconName, color: string) => ({ name, color, size: 30 })

interface CallsType {
  type: CallsDirection
  /**
   * Already translated: a list kept through a change of language would still show the old words.
   */
  title: string
  /**
   * Absent for "all", so whoever draws the list has to cope without one.
   */
  icon?: ReturnType<typeof icon>
}

/** The directions to choose from, as a list offers them. */
export const getTypes = (texts: Texts): CallsType[] => [
  { type: STATISTIC_CALLS_DIRECTION_ALL, title: texts.HISTORY_FILTER_ALL },
  {
    type: STATISTIC_CALLS_DIRECTION_INCOMING,
    title: texts.HISTORY_FILTER_INCOMING,
    icon: icon('call_type_incoming', 'INCOMING'),
  },
  {
    type: STATISTIC_CALLS_DIRECTION_MISSED,
    title: texts.HISTORY_FILTER_MISSED,
    icon: icon('call_type_missed', 'MISSED'),
  },
  {
    type: STATISTIC_CALLS_DIRECTION_OUTGOING,
    title: texts.HISTORY_FILTER_OUTGOING,
    icon: icon('call_type_outgoing', 'OUTGOING'),
  },
]
