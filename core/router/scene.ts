import { createContext, useContext, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { useUnsaved } from '@/core/form/unsaved'
import { onBack } from '@/platform/back'
import type { BackListener } from '@/platform/back/types'
import { SceneRouter, type SceneId } from '.'

/** The id of the scene that a component is drawn in. The navigation shell provides it. */
export const SceneIdContext = createContext<SceneId | undefined>(undefined)

/** What a scene needs of itself: closing it closes this scene only, and only while it is open. */
export function useScene() {
  const id = useContext(SceneIdContext)
  return {
    id,
    /** Whether the user is in it. */
    isOnTop: () => !id || SceneRouter.isOnTop(id),
    leave: () => SceneRouter.leave(id),
    close: () => SceneRouter.close(id),
  }
}

/** Hears the way back while this scene is on top. The listener returns true when it has dealt with it. */
export function useBack(listener: BackListener) {
  const { isOnTop } = useScene()
  const goBack = useEffectEvent(() => isOnTop() && listener())
  useEffect(() => onBack(() => goBack()), [])
}

/** Hands a result back when this scene goes, whichever way the user has left it. */
export function useHandBack(handBack: () => void) {
  useUnsaved()
  const finish = useEffectEvent(handBack)
  useLayoutEffect(() => () => finish(), [])
}
