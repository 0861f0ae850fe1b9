import type { TelnumSchedule, WeekDay, WorkingDay } from '@/core/requests/numbers'
import { capitaliseFirstLetter, universalDayAddUTCFormat } from '@/core/utils/dates'

export const HOLIDAY = 'holiday'

/** Start and end in seconds after midnight. The end may lie before the start: somebody works at night. */
export type WorkingHours = [start: number, end: number]

const HOUR = 3_600
export const usualHours: WorkingHours = [9 * HOUR, 18 * HOUR]

const weekDays: readonly WeekDay[] = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun']
const A_MONDAY = '2024-01-01'

/** The days of a week with their names in the user's language. */
export const scheduleDays = () =>
  weekDays.map((key, index) => ({
    key,
    value: capitaliseFirstLetter(universalDayAddUTCFormat(A_MONDAY, index * 24 * 60, 'dddd')),
  }))

/** A day that the exchange doesn't know, or only half, gets the hours that it is shown with. */
export function completeSchedule(schedule: TelnumSchedule = {}): TelnumSchedule {
  const days = weekDays.map(day => [day, completeDay(schedule[day])])
  return { ...schedule, ...Object.fromEntries(days) }
}

function completeDay(day: WorkingDay | undefined) {
  if (day === HOLIDAY) return day
  const hours: readonly (number | null | undefined)[] = Array.isArray(day) ? day : []
  return [hours[0] ?? usualHours[0], hours[1] ?? usualHours[1], ...hours.slice(2)]
}

/** Changes one end of every working day. Days off stay days off. */
export function setAllTime(schedule: TelnumSchedule, bound: 0 | 1, seconds: number): TelnumSchedule {
  const change = (hours: WorkingHours): WorkingHours => (bound === 0 ? [seconds, hours[1]] : [hours[0], seconds])
  const changed = weekDays.flatMap(day => {
    const hours = schedule[day]
    return Array.isArray(hours) ? [[day, change(hours)] as const] : []
  })
  return { ...schedule, ...Object.fromEntries(changed) }
}

const two = (value: number) => String(Math.trunc(value)).padStart(2, '0')

/** "09:00" */
export const formatSeconds = (seconds: number) => `${two(seconds / HOUR)}:${two((seconds / 60) % 60)}`
