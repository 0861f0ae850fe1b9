import { useEffect, useEffectEvent } from 'react'

/** Calls back again and again; null pauses. */
export function useInterval(callback: () => void, delay: number | null) {
  const call = useEffectEvent(callback)

  useEffect(() => {
    if (delay === null) return
    const timer = setInterval(() => call(), delay)
    return () => clearInterval(timer)
  }, [delay])
}
