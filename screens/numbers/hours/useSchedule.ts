import { useState } from 'react'
import type { TelnumSchedule, WeekDay } from '@/core/requests/numbers'
import { findHours, HOLIDAY, setAllTime, setTime, usualHours, type WorkingHours } from './schedule'
import type { WorkTimeEditProps } from './WorkTimeEdit'

/** The schedule while it is edited: each change goes to the number's editor at once. */
export function useSchedule({ schedule: start = {}, onSetSchedule }: WorkTimeEditProps) {
  const [schedule, setSchedule] = useState(start)
  /** Hours that days off had before. */
  const [before, setBefore] = useState<Partial<Record<WeekDay, WorkingHours>>>({})

  function change(next: TelnumSchedule) {
    setSchedule(next)
    onSetSchedule(next)
  }

  function changeAll(next: TelnumSchedule) {
    setBefore({})
    change(next)
  }

  const isWorking = (day: WeekDay) => !!findHours(schedule[day])
  const hoursOf = (day: WeekDay) => findHours(schedule[day]) ?? before[day] ?? usualHours

  function toggle(day: WeekDay) {
    const hours = hoursOf(day)
    setBefore(now => ({ ...now, [day]: hours }))
    change({ ...schedule, [day]: isWorking(day) ? HOLIDAY : hours })
  }

  return {
    schedule,
    isWorking,
    hoursOf,
    toggle,
    setTime: (day: WeekDay, bound: 0 | 1, seconds: number) =>
      change({ ...schedule, [day]: setTime(hoursOf(day), bound, seconds) }),
    setAllTime: (bound: 0 | 1, seconds: number) => changeAll(setAllTime(schedule, bound, seconds)),
    /** Without a zone the company's holds. */
    setZone(zone?: string) {
      const { TimeZone: _zone, isTimeZoneHasBeenChanged: _isChanged, ...days } = schedule
      changeAll(zone ? { ...days, TimeZone: zone, isTimeZoneHasBeenChanged: true } : days)
    },
  }
}
