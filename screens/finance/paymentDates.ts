import type { TariffResponse } from '@/core/requests/finance'
import { daysBettweenDates, startOfDay, statisticDayAddUTCFormat, statisticMonthTableFormat } from '@/core/utils/dates'

type Status = TariffResponse['s']

const isReadable = (date: string | undefined): date is string => !!date && !Number.isNaN(Date.parse(date))

/** The day on which the demo period ends or the next payment is due, by the company's clock; nothing without a date. */
export function findPaymentDay({ state, deadline, nextrenew, renew_date }: Status, tzo = 0): string | undefined {
  const date = state === 'demo' ? deadline : nextrenew || renew_date
  return isReadable(date) ? statisticMonthTableFormat(statisticDayAddUTCFormat(date, -tzo)) : undefined
}

/** For how many days from `today` on the data of a frozen company is kept. */
export function countDaysKept({ frozenexpire }: Status, tzo = 0, today: Date | number = startOfDay()) {
  if (!isReadable(frozenexpire)) return undefined
  return Math.max(0, daysBettweenDates(statisticDayAddUTCFormat(today, tzo), frozenexpire, 's'))
}
