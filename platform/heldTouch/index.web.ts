import { useEffect, useEffectEvent, useState } from 'react'
import type { View } from 'react-native'
import type { UseHeldTouch } from './types'

export const useHeldTouch: UseHeldTouch = isHeld => {
  const [view, setView] = useState<View | null>(null) // it may go, and another one come
  const keep = useEffectEvent((event: TouchEvent) => isHeld() && event.cancelable && event.preventDefault())

  useEffect(() => {
    const area: unknown = view
    if (!(area instanceof HTMLElement)) return
    const end = new AbortController()
    area.addEventListener('touchmove', event => void keep(event), { signal: end.signal, passive: false })
    // A touch held long asks for the browser's menu, which would end it.
    area.addEventListener('contextmenu', event => event.preventDefault(), { signal: end.signal })
    return () => end.abort()
  }, [view])

  return setView
}
