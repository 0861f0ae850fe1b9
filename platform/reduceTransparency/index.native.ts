import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import type { UseReduceTransparency } from './types'

export const useReduceTransparency: UseReduceTransparency = () => {
  const [reduced, setReduced] = useState(false)

  useEffect(() => {
    const changes = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setReduced)
    AccessibilityInfo.isReduceTransparencyEnabled().then(setReduced, () => {})
    return () => changes.remove()
  }, [])

  return reduced
}
