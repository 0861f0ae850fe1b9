import { report } from '@/core/analytics/report'
import { minSaveTime } from '@/core/config/constants'
import type { Answer, Ask } from '@/core/exchange/types'
import { isUnknownObject } from '@/core/loading/checkEntity'
import { noteRefusal } from '@/core/loading/useFailedLoad'
import { useSave } from '@/core/loading/useSave'
import { useScene } from '@/core/router/scene'
import { employeeChanges } from '../employeeChanges'
import { describeRefusal, hasField, showErrors } from './saveErrors'
import type { EmployeeForm } from './useEmployeeForm'

interface SaveOptions {
  /** Words of the popup that waits; without, the button does. */
  waiting?: string
  /** Sent once the exchange has answered: a new own password may end the session in place of that. */
  events?: readonly [usage: string, product: string]
}

/** Saves an employee. What the exchange refuses is shown at its field, or told when the user has left the form. */
export function useEmployeeSave(form: EmployeeForm) {
  const scene = useScene()
  const { save, isSaving } = useSave()
  const { isStored } = form

  async function saveEmployee(work: (ask: Ask) => Promise<Answer<unknown>>, { waiting, events }: SaveOptions = {}) {
    const attempt = async (ask: Ask) => {
      const answer = await work(ask)
      const step = !answer.ok && hasField(answer) ? 'updateAccountSettings' : 'save'
      if (!answer.ok && !isUnknownObject(answer)) noteRefusal(answer, 'AccountEdit', `AccountEdit ${step}`)
      return answer
    }
    const answer = await save(attempt, {
      request: isStored ? 'setuserinfo' : 'adduser',
      waiting,
      atLeast: minSaveTime,
      changes: isStored ? employeeChanges : [],
      replaces: isStored ? ['userinfo'] : [],
      mayChange: employeeChanges,
      onLost: form.keepSent,
      tellsAnywhere: true,
      failureText: describeRefusal,
      isOwn: failure => isUnknownObject(failure) || (hasField(failure) && scene.isOnTop()),
    })
    if (answer?.ok && events && answer.data !== undefined) report(...events)
    if (answer && !answer.ok) showErrors(form, answer)
    return answer
  }

  return { saveEmployee, isSaving }
}
