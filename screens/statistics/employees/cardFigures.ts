import { WORKING_TIME, type WorkingTime } from '@/core/config/constants'
import type { EmployeeMeasure } from '@/core/filters/statisticFilters'
import { STATISTIC_EMPLOYEE_DURATION } from '@/core/filters/statisticFilters'
import { statisticSecondsToMin } from '@/core/utils/dates'
import { formatNumber } from '@/core/utils/patterns'

/** Calendar days of a period. */
export interface DayCounts {
  all: number
  working: number
  weekends: number
}

/** What part of two figures the first one is, in whole per cent; the other one has the rest. */
export function findShares(one: number, other: number): [number, number] {
  if (!one && !other) return [0, 0]
  const share = Math.round((100 * one) / (one + other))
  return [share, 100 - share]
}

/** Rounded down: 66 % of three attempts, where two have failed. */
export const findFailedShare = (failed: number, successful: number) =>
  failed && Math.floor((100 * failed) / (failed + successful))

/** The days and hours that the company works, as the user has said. */
const findWorkTime = (days: DayCounts, workingTime: WorkingTime) =>
  workingTime === WORKING_TIME.EIGHT_HOURS_FIVE_DAY ? { days: days.working, hours: 8 } : { days: days.all, hours: 24 }

interface Talks {
  calls: number
  seconds: number
}

/** What an employee does in a day and in an hour, and how long a talk lasts. */
export function findAverages(talks: Talks, measure: EmployeeMeasure, counts: DayCounts, workingTime: WorkingTime) {
  const { days, hours } = findWorkTime(counts, workingTime)
  const isTime = measure === STATISTIC_EMPLOYEE_DURATION
  const perDay = days && (isTime ? talks.seconds : talks.calls) / days
  const write = isTime ? (seconds: number) => statisticSecondsToMin(Math.round(seconds)) : writeCalls
  return {
    perDay: write(perDay),
    perHour: write(perDay / hours),
    duration: statisticSecondsToMin(talks.calls && Math.round(talks.seconds / talks.calls)),
  }
}

/** Few calls are still more than none. */
const writeCalls = (calls: number) => (calls > 0 && calls < 0.5 ? '<1' : formatNumber(Math.round(calls)))
