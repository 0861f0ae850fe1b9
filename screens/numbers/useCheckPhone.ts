import { getTelnumInfo } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { checkEntity } from '@/core/session/checkEntity'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { returnToPhones } from './returnToPhones'

/**
 * Makes sure that the company still has a number before something is done with it. When it has gone, the user has
 * been told and is back at the list. False too when he has left the scene meanwhile.
 */
export function useCheckPhone() {
  const session = useAppSelector(state => state.login.ws)
  const { id } = useScene()

  return async (tn: string) => {
    if (!session) return false
    const existence = await checkEntity({
      ws: session,
      apiObj: getTelnumInfo(tn),
      entityName: 'telnum',
      errorText: currentTexts.TELNUM_NOT_AVAILABLE,
      scene: id,
    })
    if (existence === 'gone') returnToPhones()
    return existence === 'there' && (!id || SceneRouter.isOnTop(id))
  }
}
