import { useEffect, useState } from 'react'
import { companyNow, startOfDay } from '@/core/utils/dates'
import { appState } from '@/platform/appState'

const readToday = () => startOfDay().getTime()

/** The midnight that the company's today began with. It changes while the user looks on, or as soon as he comes back on another day. */
export function useToday(): number {
  const [today, setToday] = useState(readToday)

  useEffect(() => {
    const look = () => appState.current === 'active' && setToday(readToday())
    const timer = setTimeout(look, startOfDay(undefined, 1).getTime() - companyNow().getTime() + 1_000) // it may ring early
    const stopWatching = appState.subscribe(look)
    return () => {
      clearTimeout(timer)
      stopWatching()
    }
  }, [today])

  return today
}
