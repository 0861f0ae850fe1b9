import type { Command } from '@/core/exchange/types'
import type { DateRange } from '@/core/filters/historyFilters'
import { getAggregateType, getFromToDate, getFromToDateInterval, refreshEmployeeInterval } from '@/core/filters/periods'
import type { PhoneFilters, StatisticType } from '@/core/filters/statisticFilters'
import {
  loadStatisticCalls,
  loadStatisticEmployee,
  loadStatisticPhones,
  type StatisticCallsData,
  type StatisticEmployeeData,
  type StatisticPhonesData,
} from '@/core/requests/statistics'
import type { RootState } from '@/core/store/rootReducer'
import { setTzoDate } from '@/core/utils/dates'

/** What the exchange answers to each view. */
export interface Replies {
  CALLS: StatisticCallsData
  EMPLOYEE: StatisticEmployeeData
  PHONES: StatisticPhonesData
}

export type Filters = ReturnType<typeof readFilters>

/** What the views are loaded by. The rest of the saved choices only sorts and compares. */
export const readFilters = ({ statistic: { atype, interval, employeeInterval, phoneFilters } }: RootState) => ({
  atype,
  interval,
  employeeInterval,
  phoneFilters,
})

/** The filter of each view as a text: another one is another question, and so is the same on another day. */
export const nameFilters = ({ atype, interval, employeeInterval, phoneFilters }: Filters, today: number) => ({
  CALLS: JSON.stringify([today, atype, interval]),
  EMPLOYEE: JSON.stringify([today, employeeInterval]),
  PHONES: JSON.stringify([today, phoneFilters]),
})

interface Question<Reply> {
  /** The days that it asks for. */
  range: DateRange
  command: Command<Reply>
}

/** What each view asks. "Today", "this week" and the like are those of this very day. */
export const questionOf: { [View in StatisticType]: (filters: Filters, tzo?: number) => Question<Replies[View]> } = {
  CALLS(filters, tzo) {
    const range = getFromToDate(filters) ?? getFromToDateInterval('this_week')
    return { range, command: loadStatisticCalls({ ...inUtc(range, tzo), period: getAggregateType(filters) }) }
  },
  EMPLOYEE({ employeeInterval }, tzo) {
    const { dateFrom, dateTo } = refreshEmployeeInterval(employeeInterval)
    const range = { dateFrom, dateTo }
    return { range, command: loadStatisticEmployee(inUtc(range, tzo)) }
  },
  /** Only these are counted on the company's own clock. */
  PHONES({ phoneFilters }) {
    const range = readPhonePeriod(phoneFilters)
    return { range, command: loadStatisticPhones({ ...range, via: phoneFilters.via?.numbers ?? [] }) }
  },
}

/** From the device's days to the same days of the company, in UTC. */
const inUtc = ({ dateFrom, dateTo }: DateRange, tzo?: number): DateRange => ({
  dateFrom: setTzoDate(dateFrom, tzo),
  dateTo: setTzoDate(dateTo, tzo),
})

const readPhonePeriod = ({ period, interval: [dateFrom, dateTo] }: PhoneFilters): DateRange =>
  period === 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD' && dateFrom && dateTo
    ? { dateFrom, dateTo }
    : getFromToDateInterval(period)
