import { useEffect, useState } from 'react'
import { useColorScheme } from 'react-native'

import type { ColorScheme } from './types'

const SETTLE_MS = 100

/**
 * The scheme that a theme mode asks for. "auto" follows the system once its scheme has settled,
 * since iOS flips to the other one and back while it takes pictures of an app that it puts away.
 */
export function useMyColorScheme(mode: ColorScheme | 'auto'): ColorScheme | undefined {
  const system = useColorScheme() === 'dark' ? 'dark' : 'light'
  const [adopted, adopt] = useState<ColorScheme>()

  useEffect(() => {
    if (system === adopted) return
    const timer = setTimeout(adopt, SETTLE_MS, system)
    return () => clearTimeout(timer)
  }, [system, adopted])

  return mode === 'auto' ? adopted : mode
}
