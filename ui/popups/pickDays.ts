import {
  companyNow,
  endOfDay,
  endOfMonth,
  monthAgo,
  startOfDay,
  startOfMonth,
  type DateValue,
} from '@/core/utils/dates'

/** From the start of the first day to the end of the last. */
export interface Days {
  from: Date
  to: Date
}

const notAfterToday = (date: Date) => (date > companyNow() ? endOfDay() : date)

/** Missing bounds count as today. */
export const startWith = (from?: DateValue | null, to?: DateValue | null): Days => ({
  from: startOfDay(from || undefined),
  to: notAfterToday(endOfDay(to || undefined)),
})

/** A day makes a range with the single one picked before; after a range it begins anew. */
export function pickDay({ from, to }: Days, day: Date): Days {
  const isOneDay = startOfDay(to).getTime() === from.getTime()
  if (isOneDay && day < from) return { from: day, to }
  return { from: isOneDay ? from : day, to: endOfDay(day) }
}

export const pickMonth = (month: Date): Days => ({ from: month, to: notAfterToday(endOfDay(endOfMonth(month))) })

/** The selection as far as it concerns a month: nothing when it lies outside. */
export const touches = ({ from, to }: Days, month: Date) => from <= endOfDay(endOfMonth(month)) && to >= month

/** The months that the exchange keeps calls of, the current one last: a year of them or two, and the same month before. */
export function listMonths(daysKept = 0): Date[] {
  const count = daysKept < 2 * 365 ? 13 : 25
  return Array.from({ length: count }, (_, index) => monthAgo(startOfMonth(), index - count + 1))
}

/** The days of a month by weeks, which begin on Monday. Places before the first and after the last day are empty. */
export function getWeeks(month: Date): (Date | undefined)[][] {
  const firstColumn = (month.getDay() + 6) % 7
  const days = endOfMonth(month).getDate()
  return Array.from({ length: Math.ceil((firstColumn + days) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => {
      const day = week * 7 + column - firstColumn + 1
      return day >= 1 && day <= days ? new Date(month.getFullYear(), month.getMonth(), day) : undefined
    }),
  )
}
