import { splitAccount } from '@/core/exchange/accountAddress'
import {
  STATISTIC_EMPLOYEE_DIRECTION_INCOMING,
  STATISTIC_EMPLOYEE_DIRECTION_OUTGOING,
  STATISTIC_EMPLOYEE_DURATION,
  type EmployeeDirection,
  type EmployeeMeasure,
} from '@/core/filters/statisticFilters'
import type { StatisticEmployeeData } from '@/core/requests/statistics'

/** Stands for whoever answered without being an employee. */
const OTHERS = '@other'

/** Calls that led to a talk, and the seconds talked; `short` ones lasted less than a minute. */
export interface Talks {
  calls: number
  short: number
  long: number
  seconds: number
  shortSeconds: number
  longSeconds: number
}

export interface EmployeeStatisticRow {
  login: string
  name: string
  post: string
  incoming: Talks
  outgoing: Talks
  /** Outgoing calls that nobody answered. */
  failed: number
}

export const isOthers = ({ login }: EmployeeStatisticRow) => login === OTHERS

/** Everybody that the exchange has counted calls for. `others` is the name of those who are no employees. */
export function readEmployees(
  { data = {}, n = {}, l = {} }: StatisticEmployeeData = {},
  others: string,
): EmployeeStatisticRow[] {
  return Object.entries(data).map(([login, counts]) => {
    const count = (place: number) => counts[place] ?? 0
    // The seconds follow the calls in the same order.
    const talks = (total: number, short: number): Talks => ({
      calls: count(total),
      short: count(short),
      long: count(short + 1),
      seconds: count(7 + total),
      shortSeconds: count(7 + short),
      longSeconds: count(7 + short + 1),
    })
    const { user } = splitAccount(login)
    const isOther = login === OTHERS
    return {
      login,
      name: isOther ? others : n[user] || login,
      post: isOther ? others : (l[user] ?? ''),
      incoming: talks(0, 2),
      outgoing: talks(1, 4),
      failed: count(6),
    }
  })
}

/** The talks that a direction means. */
export function talksOf({ incoming, outgoing }: EmployeeStatisticRow, direction: EmployeeDirection) {
  if (direction === STATISTIC_EMPLOYEE_DIRECTION_INCOMING) return incoming
  if (direction === STATISTIC_EMPLOYEE_DIRECTION_OUTGOING) return outgoing
  return { calls: incoming.calls + outgoing.calls, seconds: incoming.seconds + outgoing.seconds }
}

export interface RankedEmployee {
  employee: EmployeeStatisticRow
  /** Calls or seconds. */
  value: number
}

/** The busiest first, the others last. Who is as busy keeps the order of the exchange. */
export function rankEmployees(
  employees: readonly EmployeeStatisticRow[],
  direction: EmployeeDirection,
  measure: EmployeeMeasure,
): RankedEmployee[] {
  const isTime = measure === STATISTIC_EMPLOYEE_DURATION
  const all = employees.map(employee => {
    const { calls, seconds } = talksOf(employee, direction)
    return { employee, value: isTime ? seconds : calls }
  })
  const ranked = all.filter(({ employee }) => !isOthers(employee)).sort((a, b) => b.value - a.value)
  return [...ranked, ...all.filter(({ employee }) => isOthers(employee))]
}

/** All employees together, and the average of those who have any. */
export function summarize(ranked: readonly RankedEmployee[]) {
  const values = ranked.filter(({ employee, value }) => value !== 0 && !isOthers(employee)).map(({ value }) => value)
  const total = values.reduce((sum, value) => sum + value, 0)
  return { total, average: values.length ? Math.round(total / values.length) : undefined }
}
