import { useEffect, useRef, useState } from 'react'
import { useColorScheme } from 'react-native'
import { useAppSelector } from '@/core/store/store'
import { appState } from '@/platform/appState'

/** iOS flips the scheme to and fro while it takes pictures of an app that it puts away. */
const SETTLE_MS = 200

/**
 * The colour scheme that the scenes are built for. It changes with the user's choice,
 * and with the system's only when the user comes back to the app.
 */
export function useTreeScheme() {
  const themeMode = useAppSelector(state => state.settings.themeMode)
  const system = useColorScheme() === 'dark' ? 'dark' : 'light'
  const scheme = themeMode === 'auto' ? system : themeMode
  const [treeScheme, adopt] = useState(scheme)
  const latest = useRef(scheme)

  useEffect(() => {
    latest.current = scheme
  }, [scheme])

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const adoptSoon = () => {
      clearTimeout(timer)
      timer = setTimeout(() => adopt(latest.current), SETTLE_MS)
    }
    const stop = appState.subscribe(state => state === 'active' && adoptSoon())
    adoptSoon()
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [themeMode])

  return treeScheme
}
