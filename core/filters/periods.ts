import {
  companyNow,
  endOfDay,
  endOfMonth,
  endOfWeek,
  monthAgo,
  startOfDay,
  startOfMonth,
  startOfWeek,
} from '@/core/utils/dates'
import type { DateRange, HistoryInterval, HistoryPeriod } from './historyFilters'
import {
  STATISTIC_ATYPE_DAY,
  STATISTIC_ATYPE_MONTH,
  STATISTIC_ATYPE_WEEEK,
  STATISTIC_INTERVAL_3MONTH,
  STATISTIC_INTERVAL_LASTWEEK,
  STATISTIC_INTERVAL_MONTH,
  STATISTIC_INTERVAL_THISWEEK,
  STATISTIC_INTERVAL_YEAR,
  type EmployeeInterval,
  type StatisticAggregation,
  type StatisticInterval,
  type StatisticPeriod,
} from './statisticFilters'

const thisWeek = (): DateRange => ({ dateFrom: startOfWeek(), dateTo: endOfWeek() })
const lastWeek = (): DateRange => ({ dateFrom: startOfWeek(undefined, -1), dateTo: endOfWeek(undefined, -1) })
const thisMonth = (): DateRange => ({ dateFrom: startOfMonth(), dateTo: endOfDay() })

function day(offset: number): DateRange {
  return { dateFrom: startOfDay(undefined, offset), dateTo: endOfDay(undefined, offset) }
}

function lastMonth(): DateRange {
  const month = monthAgo(undefined, -1)
  return { dateFrom: startOfMonth(month), dateTo: endOfDay(endOfMonth(month)) }
}

/** The range of a period of the employees' or the numbers' statistics, by its own key or by the history's. */
export function getFromToDateInterval(period: StatisticPeriod | HistoryPeriod): DateRange {
  switch (period) {
    case 'STATISTIC_EMPLOYEE_TODAY':
    case 'today':
      return day(0)
    case 'STATISTIC_EMPLOYEE_YESTERDAY':
    case 'yesterday':
      return day(-1)
    case 'STATISTIC_EMPLOYEE_WEEK':
    case 'this_week':
      return thisWeek()
    case 'STATISTIC_EMPLOYEE_LASTWEEK':
    case 'last_week':
      return lastWeek()
    case 'STATISTIC_EMPLOYEE_MONTH':
    case 'this_month':
      return thisMonth()
    case 'STATISTIC_EMPLOYEE_LASTMONTH':
    case 'last_month':
      return lastMonth()
    default:
      return { dateFrom: startOfWeek(), dateTo: companyNow() }
  }
}

/** The range of a period of the call history; nothing for "custom", which keeps the bounds it was given. */
export function getHistoryFromToDate(period: HistoryPeriod = 'this_week'): DateRange | undefined {
  switch (period) {
    case 'custom':
      return undefined
    case 'this_week':
      // Unlike the statistics' week it ends today.
      return { dateFrom: startOfWeek(), dateTo: endOfDay() }
    case 'year':
      return { dateFrom: startOfMonth(monthAgo(undefined, -12)), dateTo: endOfDay() }
    default:
      return getFromToDateInterval(period)
  }
}

const monthsBack: Partial<Record<StatisticInterval, number>> = {
  [STATISTIC_INTERVAL_MONTH]: 1,
  [STATISTIC_INTERVAL_3MONTH]: 3,
  [STATISTIC_INTERVAL_YEAR]: 12,
}

/** The range of the calls chart; nothing where interval and aggregation don't go together. */
export function getFromToDate(filter: {
  interval: StatisticInterval
  atype: StatisticAggregation
}): DateRange | undefined {
  const { interval, atype } = filter
  const months = monthsBack[interval]
  const first = months ? monthAgo(undefined, -months) : undefined

  if (atype === STATISTIC_ATYPE_DAY) {
    if (interval === STATISTIC_INTERVAL_THISWEEK) return thisWeek()
    if (interval === STATISTIC_INTERVAL_LASTWEEK) return lastWeek()
    return first && { dateFrom: startOfDay(first), dateTo: endOfDay() }
  }
  if (atype === STATISTIC_ATYPE_WEEEK) {
    return first && { dateFrom: startOfWeek(first), dateTo: endOfWeek() }
  }
  return months === 12 && first ? { dateFrom: startOfMonth(first), dateTo: endOfDay() } : undefined
}

const aggregateTypes = {
  [STATISTIC_ATYPE_DAY]: 'd',
  [STATISTIC_ATYPE_WEEEK]: 'w',
  [STATISTIC_ATYPE_MONTH]: 'm',
} as const

/** The aggregation as the exchange names it. */
export const getAggregateType = ({ atype }: { atype?: StatisticAggregation }) => (atype ? aggregateTypes[atype] : 'd')

/** The same period with the bounds of today; chosen dates stay as they are. */
export const refreshHistoryInterval = (interval: HistoryInterval): HistoryInterval => ({
  ...interval,
  ...getHistoryFromToDate(interval.period),
})

export const refreshEmployeeInterval = (interval: EmployeeInterval): EmployeeInterval =>
  interval.period === 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD'
    ? interval
    : { ...interval, ...getFromToDateInterval(interval.period) }
