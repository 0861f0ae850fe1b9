import { useEffect, useEffectEvent } from 'react'
import type { SceneKey } from '@/core/router'
import { store } from '@/core/store/store'

/** Calls back whenever the user has come back to this scene, also from a popup that lay over it. Nothing is drawn anew for it. */
export function useReturn(scene: SceneKey, callback: () => void) {
  const react = useEffectEvent(callback)

  useEffect(() => {
    const look = () => store.getState().routes.scene === scene
    let isInFront = look()
    return store.subscribe(() => {
      const wasInFront = isInFront
      isInFront = look()
      if (isInFront && !wasInFront) react()
    })
  }, [scene])
}
