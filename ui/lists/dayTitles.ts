import dayjs from 'dayjs'
import { toDomainTime, type DateValue } from '@/core/utils/dates'
import { currentTexts } from '@/texts/table'

/**
 * The title of a day: "Today, 4 May", "Yesterday, 3 May" or its weekday. Today and yesterday are named only while the
 * device and the domain (`tzo`, -180 at UTC+3) have the same date: around midnight one's today is the other's tomorrow.
 */
export function getCalendarTime(date: DateValue | undefined, tzo?: number): string {
  const day = dayjs(date)
  if (!date || !day.isValid()) return ''

  const today = dayjs()
  const isSameDate = today.date() === toDomainTime(today, tzo).date()
  const name =
    (isSameDate && day.isSame(today, 'day') && currentTexts.TODAY) ||
    (isSameDate && day.isSame(today.subtract(1, 'day'), 'day') && currentTexts.YESTERDAY) ||
    day.format('dddd')
  return `${name}, ${day.format('D MMMM')}`
}

/** The date line of the dashboard: "Today, Mo. 4 May 2026". */
export const dashboardDateFormat = (date: DateValue): string =>
  `${currentTexts.TODAY}, ${dayjs(date).format('dd. D MMMM YYYY')}`
