import { checkSimAvalability } from '@/core/loading/checkEntity'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { showSims } from './simChanges'

/** Makes sure that a card still exists. When it doesn't, the list is shown without it. */
export function useSimCheck() {
  const ws = useAppSelector(state => state.login.ws)
  const scene = useScene()

  return async (simTn: string): Promise<boolean> => {
    if (!ws) return false
    const existence = await checkSimAvalability({ ws, simTn, scene: scene.id })
    if (existence === 'gone') showSims()
    return existence === 'there' && scene.isOnTop()
  }
}
