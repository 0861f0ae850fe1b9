import { useEffect, useEffectEvent, useRef } from 'react'
import { useAppSelector } from '@/core/store/store'

/** Calls back whenever the device is online again; it doesn't wait until the system has found the internet reachable. */
export function useReconnect(callback: () => void) {
  const isConnected = useAppSelector(state => state.network.isConnected)
  const wasConnected = useRef(isConnected)
  const react = useEffectEvent(callback)

  useEffect(() => {
    const isBack = isConnected && !wasConnected.current
    wasConnected.current = isConnected
    if (!isBack) return
    const soon = setTimeout(() => react()) // the session hears of the connection after the state does
    return () => clearTimeout(soon)
  }, [isConnected])
}
