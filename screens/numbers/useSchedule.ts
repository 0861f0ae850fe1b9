import { useEffect, useEffectEvent, useState } from 'react'
import type { TelnumSchedule, WeekDay } from '@/core/requests/numbers'
import { isSame } from './changes'
import { completeSchedule, HOLIDAY, setAllTime, usualHours, type WorkingHours } from './schedule'
import type { WorkTimeEditProps } from './WorkTimeEdit'

/** The schedule while it is edited: each change goes to the number's editor at once. */
export function useSchedule(props: Pick<WorkTimeEditProps, 'schedule' | 'onSetSchedule'>) {
  const { onSetSchedule } = props
  const [schedule, setSchedule] = useState(() => completeSchedule(props.schedule))
  /** Hours that days off had before. */
  const [before, setBefore] = useState<Partial<Record<WeekDay, WorkingHours>>>({})

  // What is shown is what counts, also when nobody changes it.
  const start = useEffectEvent(() => isSame(schedule, props.schedule) || onSetSchedule(schedule))
  useEffect(() => void start(), [])

  function change(next: TelnumSchedule) {
    setSchedule(next)
    onSetSchedule(next)
  }

  function changeAll(next: TelnumSchedule) {
    setBefore({})
    change(next)
  }

  function hoursOf(day: WeekDay): WorkingHours {
    const hours = schedule[day]
    return Array.isArray(hours) ? hours : (before[day] ?? usualHours)
  }

  function toggle(day: WeekDay) {
    const hours = hoursOf(day)
    setBefore(now => ({ ...now, [day]: hours }))
    change({ ...schedule, [day]: schedule[day] === HOLIDAY ? hours : HOLIDAY })
  }

  return {
    schedule,
    hoursOf,
    toggle,
    setTime: (day: WeekDay, hours: WorkingHours) => change({ ...schedule, [day]: hours }),
    setAllTime: (bound: 0 | 1, seconds: number) => changeAll(setAllTime(schedule, bound, seconds)),
    /** Without a zone the company's holds. */
    setZone(zone?: string) {
      const { TimeZone: _zone, isTimeZoneHasBeenChanged: _isChanged, ...days } = schedule
      changeAll(zone ? { ...days, TimeZone: zone, isTimeZoneHasBeenChanged: true } : days)
    },
  }
}
