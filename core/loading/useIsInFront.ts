import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'

/** Whether the user is in the scene that a component is drawn in; a popup over it takes him out. */
export function useIsInFront() {
  const { id } = useScene()
  return useAppSelector(({ routes }) => !!routes.scene && (!id || SceneRouter.isOnTop(id)))
}
