import { useEffect, useEffectEvent, useRef } from 'react'
import type { SceneKey } from '@/core/router'
import { useAppSelector } from '@/core/store/store'

/** Calls back whenever the user has come back to this scene, also from a popup that lay over it. */
export function useReturn(scene: SceneKey, callback: () => void) {
  const isInFront = useAppSelector(state => state.routes.scene === scene)
  const hasLeft = useRef(false)
  const react = useEffectEvent(callback)

  useEffect(() => {
    if (isInFront && hasLeft.current) react()
    hasLeft.current = !isInFront
  }, [isInFront])
}
