import type { DateRange } from '@/core/filters/historyFilters'
import { getAggregateType, getFromToDate, getFromToDateInterval, refreshEmployeeInterval } from '@/core/filters/periods'
import type { EmployeeInterval, PhoneFilters, StatisticType } from '@/core/filters/statisticFilters'
import {
  loadStatisticCalls,
  loadStatisticEmployee,
  loadStatisticPhones,
  type StatisticCallsData,
  type StatisticEmployeeData,
  type StatisticPhonesData,
} from '@/core/requests/statistics'
import type { Command } from '@/core/session/types'
import type { StatisticState } from '@/core/store/slices/statistic'
import { setTzoDate } from '@/core/utils/dates'

/** What the exchange answers to each view. */
export interface Replies {
  CALLS: StatisticCallsData
  EMPLOYEE: StatisticEmployeeData
  PHONES: StatisticPhonesData
}

/** What a view asks the exchange, and the days that it asks for. */
export interface Question<Reply> {
  range: DateRange
  command: Command<Reply>
}

/** From the device's days to the same days of the company, in UTC. */
const inUtc = ({ dateFrom, dateTo }: DateRange, tzo?: number): DateRange => ({
  dateFrom: setTzoDate(dateFrom, tzo),
  dateTo: setTzoDate(dateTo, tzo),
})

type CallsFilter = Pick<StatisticState, 'atype' | 'interval'>

/** Chosen days stay; "today", "this week" and the like are those of today. */
export const readPhonePeriod = ({ period, interval: [dateFrom, dateTo] }: PhoneFilters): DateRange =>
  period === 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD' && dateFrom && dateTo
    ? { dateFrom, dateTo }
    : getFromToDateInterval(period)

function askForCalls(filter: CallsFilter, tzo?: number): Question<StatisticCallsData> {
  const range = getFromToDate(filter) ?? getFromToDateInterval('this_week')
  return { range, command: loadStatisticCalls({ ...inUtc(range, tzo), period: getAggregateType(filter) }) }
}

function askForEmployees(filter: EmployeeInterval, tzo?: number): Question<StatisticEmployeeData> {
  const { dateFrom, dateTo } = refreshEmployeeInterval(filter)
  const range = { dateFrom, dateTo }
  return { range, command: loadStatisticEmployee(inUtc(range, tzo)) }
}

/** Only these are counted on the company's own clock. */
function askForNumbers(filter: PhoneFilters): Question<StatisticPhonesData> {
  const range = readPhonePeriod(filter)
  return { range, command: loadStatisticPhones({ ...range, via: filter.via?.numbers ?? [] }) }
}

/** The saved filter of each view. Another one is another question. */
export const readFilters = ({ atype, interval, employeeInterval, phoneFilters }: StatisticState) => ({
  CALLS: { atype, interval },
  EMPLOYEE: employeeInterval,
  PHONES: phoneFilters,
})

export type Filters = ReturnType<typeof readFilters>

export const questionOf: { [View in StatisticType]: (filters: Filters, tzo?: number) => Question<Replies[View]> } = {
  CALLS: ({ CALLS }, tzo) => askForCalls(CALLS, tzo),
  EMPLOYEE: ({ EMPLOYEE }, tzo) => askForEmployees(EMPLOYEE, tzo),
  PHONES: ({ PHONES }) => askForNumbers(PHONES),
}
