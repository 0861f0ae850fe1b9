import { getAccountProfile } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { checkEntity } from '@/core/session/checkEntity'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { showEmployees } from '../employeeChanges'

/** Makes sure that an employee still exists. Whoever is gone leads back to the list of the others. */
export function useEmployeeCheck() {
  const session = useAppSelector(state => state.login.ws)
  const { id: scene } = useScene()

  return async (login: string): Promise<boolean> => {
    if (!session) return false
    const existence = await checkEntity({
      ws: session,
      apiObj: getAccountProfile(login),
      entityName: 'user',
      errorText: currentTexts.ACCOUNT_NOT_AVAILABLE,
      scene,
    })
    if (existence === 'gone') showEmployees()
    return existence === 'there' && (!scene || SceneRouter.isOnTop(scene))
  }
}
