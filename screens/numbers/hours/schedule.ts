import type { TelnumSchedule, WeekDay, WorkingDay } from '@/core/requests/numbers'
import { capitaliseFirstLetter, universalDayAddUTCFormat } from '@/core/utils/dates'

export const HOLIDAY = 'holiday'

/** In seconds after midnight. The end may lie before the start: somebody works at night. */
export type WorkingHours = [start: number, end: number, ...others: (number | undefined)[]]

const HOUR = 3_600
export const usualHours: WorkingHours = [9 * HOUR, 18 * HOUR]

export const weekDays: readonly WeekDay[] = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun']
const A_MONDAY = '2024-01-01'

/** The days of a week with their names in the user's language. */
export const scheduleDays = () =>
  weekDays.map((key, index) => ({
    key,
    value: capitaliseFirstLetter(universalDayAddUTCFormat(A_MONDAY, index * 24 * 60, 'dddd')),
  }))

/** Nothing for a day off. A day that the exchange doesn't know, or only half, gets the hours that it is shown with. */
export function findHours(day: WorkingDay = []): WorkingHours | undefined {
  if (typeof day === 'string') return undefined
  const [start = usualHours[0], end = usualHours[1], ...others] = day
  return [start, end, ...others]
}

/** A number that is new to a schedule gets the hours that it is shown with: else nobody could say who answers when. */
export const giveHours = (schedule: TelnumSchedule = {}): TelnumSchedule =>
  weekDays.some(day => schedule[day])
    ? schedule
    : { ...schedule, ...Object.fromEntries(weekDays.map(day => [day, usualHours])) }

/** Changes the start (0) or the end (1). */
export const setTime = (hours: WorkingHours, bound: 0 | 1, seconds: number) =>
  Object.assign([...hours] as WorkingHours, { [bound]: seconds })

/** The same for every working day. Days off stay days off. */
export function setAllTime(schedule: TelnumSchedule, bound: 0 | 1, seconds: number): TelnumSchedule {
  const changed = weekDays.flatMap(day => {
    const hours = findHours(schedule[day])
    return hours ? [[day, setTime(hours, bound, seconds)]] : []
  })
  return { ...schedule, ...Object.fromEntries(changed) }
}

const two = (value: number) => String(Math.trunc(value)).padStart(2, '0')

/** "09:00" */
export const formatSeconds = (seconds: number) => `${two(seconds / HOUR)}:${two((seconds / 60) % 60)}`
