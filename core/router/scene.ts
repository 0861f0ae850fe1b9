import { createContext, useContext } from 'react'
import { SceneRouter, type SceneId } from '.'

/** The id of the scene that a component is drawn in. The navigation shell provides it. */
export const SceneIdContext = createContext<SceneId | undefined>(undefined)

/** What a scene needs of itself: closing it closes this scene only, and only while it is open. */
export function useScene() {
  const id = useContext(SceneIdContext)
  return { id, close: () => SceneRouter.close(id) }
}
