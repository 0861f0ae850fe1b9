import { report } from '@/core/analytics/report'
import { minSaveTime } from '@/core/config/constants'
import { addUser, updateAccountSettings, type AccountFields } from '@/core/requests/employees'
import { findTelnum } from '@/core/requests/numbers'
import { isUnknownObject } from '@/core/session/checkEntity'
import { saveOwnPassword } from '@/core/session/saveOwnPassword'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { noteRefusal } from '@/core/session/useFailedLoad'
import { useSave } from '@/core/session/useSave'
import { store } from '@/core/store/store'
import { startSevenNumber } from '@/core/utils/phones'
import { splitAccount } from '@/core/utils/screens'
import { employeeChanges } from '../employeeChanges'
import { areCodes, forgiveDenied, PHONE_USED, showErrors } from './saveErrors'
import type { EmployeeForm } from './useEmployeeForm'

/** What to send, or a way to make it up from what the exchange holds by now. */
type Fields = AccountFields | ((ask: Ask) => Promise<Answer<AccountFields>>)

interface SaveOptions {
  /** Words of the popup that waits; without, the button does. */
  waiting?: string
  /** Sent once the exchange has answered: a new own password may end the session in place of that. */
  events?: readonly [usage: string, product: string]
}

/** Saves an employee. What the exchange refuses is shown at its field. */
export function useEmployeeSave(form: EmployeeForm) {
  const { save, isSaving } = useSave()

  async function saveEmployee(fields: Fields, { waiting, events }: SaveOptions = {}) {
    const isOwn = (failure: Failure) => areCodes(failure.error) || isUnknownObject(failure)
    const attempt = async (ask: Ask) => {
      const ready = typeof fields === 'function' ? await fields(ask) : ({ ok: true, data: fields } as const)
      const answer = ready.ok ? await send(ask, ready.data, form) : ready
      if (!answer.ok && !isOwn(answer)) noteRefusal(answer, 'AccountEdit', 'AccountEdit save')
      return answer
    }
    const changes = form.isNew ? [] : employeeChanges
    const request = form.isNew ? 'adduser' : 'setuserinfo'
    const replaces = form.isNew ? [] : ['userinfo']
    const answer = await save(attempt, { request, waiting, atLeast: minSaveTime, changes, replaces, isOwn })
    if (!answer) return undefined
    if (answer.ok) {
      if (events && answer.data !== undefined) report(...events)
      return 'saved'
    }
    if (isUnknownObject(answer)) return 'gone'
    noteRefusal(answer, 'AccountEdit', 'AccountEdit updateAccountSettings')
    showErrors(form, answer.error)
    return undefined
  }

  return { saveEmployee, isSaving }
}

async function send(ask: Ask, fields: AccountFields, { isNew, isOwn }: EmployeeForm): Promise<Answer<unknown>> {
  if (fields.t) {
    const number = await ask(findTelnum(startSevenNumber(fields.t)))
    if (!number.ok) return number
    if (number.data.telnum) return { ok: false, reason: 'refused', error: [PHONE_USED] }
  }
  if (isNew) return ask(addUser(fields))
  const { user } = splitAccount(store.getState().auth.account ?? '')
  const update = async () => {
    const answer = await ask(updateAccountSettings(fields))
    return isOwn ? forgiveDenied(answer) : answer
  }
  return fields.pwd && fields.l === user ? saveOwnPassword(update, fields.pwd) : update()
}
