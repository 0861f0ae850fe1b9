// The exchange knows these call types and owners by the same words.
export const HISTORY_TYPE_ALL = 'all'
export const HISTORY_TYPE_IN = 'in'
export const HISTORY_TYPE_OUT = 'out'
export const HISTORY_TYPE_MISSED = 'missed'
export const HISTORY_TYPE_NO_ANSWER = 'noanswer'

export const HISTORY_OWNER_MY = 'my'
export const HISTORY_OWNER_COMPANY = 'company'
/** Also the call type of the internal history that stands for its answered calls. */
export const HISTORY_OWNER_INTERNAL = 'inner'

export const HISTORY_TIME_TODAY = 'today'
export const HISTORY_TIME_YESTERDAY = 'yesterday'
export const HISTORY_TIME_THIS_WEEK = 'this_week'
export const HISTORY_TIME_LAST_WEEK = 'last_week'
export const HISTORY_TIME_THIS_MONTH = 'this_month'
export const HISTORY_TIME_LAST_MONTH = 'last_month'
export const HISTORY_TIME_YEAR = 'year'
export const HISTORY_TIME_CUSTOM = 'custom'

export type HistoryCallType =
  | typeof HISTORY_TYPE_ALL
  | typeof HISTORY_TYPE_IN
  | typeof HISTORY_TYPE_OUT
  | typeof HISTORY_TYPE_MISSED
  | typeof HISTORY_TYPE_NO_ANSWER
  | typeof HISTORY_OWNER_INTERNAL

export type HistoryOwner = typeof HISTORY_OWNER_MY | typeof HISTORY_OWNER_COMPANY | typeof HISTORY_OWNER_INTERNAL

export type HistoryPeriod =
  | typeof HISTORY_TIME_TODAY
  | typeof HISTORY_TIME_YESTERDAY
  | typeof HISTORY_TIME_THIS_WEEK
  | typeof HISTORY_TIME_LAST_WEEK
  | typeof HISTORY_TIME_THIS_MONTH
  | typeof HISTORY_TIME_LAST_MONTH
  | typeof HISTORY_TIME_YEAR
  | typeof HISTORY_TIME_CUSTOM

/** Both bounds belong to the range. */
export interface DateRange {
  dateFrom: Date
  dateTo: Date
}

export interface HistoryInterval extends DateRange {
  period: HistoryPeriod
}

/** Which company numbers are meant: a named list, chosen numbers, or all; on the internal page a department. */
export interface ViaSelection {
  name: string | null
  numbers?: string[]
  id?: string
  /** How many numbers there were to choose from. */
  allLength?: number
  /** The company's own names of the chosen numbers. */
  tnns?: Record<string, string>
}

/** A search that is sent as it is, in place of the typed text. */
export interface SearchHelper {
  phone?: string
  formattedPhone?: string
}
