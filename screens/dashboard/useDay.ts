import { useEffect, useState } from 'react'
import { startOfDay } from '@/core/utils/dates'
import { appState } from '@/platform/appState'

const midnight = (offsetDays = 0) => startOfDay(undefined, offsetDays).getTime()

/** The day that it is, as its first moment. It changes at midnight, or when the user comes back on another day. */
export function useDay() {
  const [day, setDay] = useState(() => midnight())

  useEffect(() => {
    const look = () => setDay(midnight())
    const timer = setTimeout(look, midnight(1) - Date.now() + 1_000) // a timer may ring early
    const stop = appState.subscribe(state => state === 'active' && look())
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [day])

  return day
}
