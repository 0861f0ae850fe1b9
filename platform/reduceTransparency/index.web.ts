import { useSyncExternalStore } from 'react'
import type { UseReduceTransparency } from './types'

const query = matchMedia('(prefers-reduced-transparency: reduce)')

function subscribe(listener: () => void) {
  query.addEventListener('change', listener)
  return () => query.removeEventListener('change', listener)
}

export const useReduceTransparency: UseReduceTransparency = () => useSyncExternalStore(subscribe, () => query.matches)
