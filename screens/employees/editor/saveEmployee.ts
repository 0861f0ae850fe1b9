import { splitAccount } from '@/core/exchange/accountAddress'
import type { Answer, Ask } from '@/core/exchange/types'
import { isMissing } from '@/core/form/merge'
import { isUnknownObject, unknownObject } from '@/core/loading/checkEntity'
import { createOnce, firstTry } from '@/core/loading/createOnce'
import { addUser, getAccountProfile, updateAccountSettings, type AccountFields } from '@/core/requests/employees'
import { findTelnum } from '@/core/requests/numbers'
import { saveOwnPassword } from '@/core/session/saveOwnPassword'
import { store } from '@/core/store/store'
import { startSevenNumber } from '@/core/utils/phones'
import { checkChoices } from './checkChoices'
import { employeeRules } from './employeeRules'
import { mergeEmployee, toFields, toValues } from './employeeValues'
import { forgiveDenied, noMobile, PHONE_USED } from './saveErrors'
import type { EmployeeForm } from './useEmployeeForm'

/** Takes somebody new into the company. */
export function createEmployee(form: EmployeeForm) {
  const { values, preValues: opened = values, login } = form
  const fields = toFields(values, opened, true)
  const tried = firstTry(values, opened, login, values.name)
  return createOnce(
    async ask => {
      const known = await readEmployee(ask, login)
      if (!known.ok && known !== unknownObject) return known
      return { ok: true, data: known.ok && known.data.n === fields.n ? [login] : [] }
    },
    async ask => {
      const checked = await checkChoices(ask, form, opened)
      if (!checked.ok) return checked
      const mobile = await checkMobile(ask, fields)
      return mobile.ok ? ask(addUser(fields)) : mobile
    },
    tried,
    changeEmployee({ ...form, preValues: tried }),
  )
}

/**
 * Changes somebody. `pick` takes out what this user may save: what has no field in his form goes back as the exchange
 * has it.
 */
export const changeEmployee =
  (form: EmployeeForm, pick = (fields: AccountFields) => fields) =>
  async (ask: Ask): Promise<Answer<unknown>> => {
    const merged = await mergeNewest(ask, form)
    if (!merged.ok) return merged
    const fields = pick(merged.data)
    const mobile = await checkMobile(ask, fields)
    if (!mobile.ok) return mobile
    const update = async () => {
      const answer = await ask(updateAccountSettings(fields))
      return form.isOwn ? forgiveDenied(answer) : answer
    }
    const isSelf = fields.l === splitAccount(store.getState().auth.account ?? '').user
    return fields.pwd && isSelf ? saveOwnPassword(update, fields.pwd) : update()
  }

/** Lays the user's changes over what the employee is by now. The rules of the form hold for that, too. */
async function mergeNewest(ask: Ask, form: EmployeeForm): Promise<Answer<AccountFields>> {
  const { values, preValues: opened = values, login } = form
  const user = await readEmployee(ask, login)
  if (!user.ok) return user
  if (isMissing(opened.groups, user.data.userGroups)) return { ok: false, reason: 'refused' }
  const newest = toValues(user.data)
  const merged = { ...mergeEmployee(values, opened, newest), login }
  // All other rules look at one field alone: at what the user has entered, or the exchange has taken already.
  if (form.isEditable('phone') && employeeRules(newest, false).phone?.(merged.phone, merged)) {
    form.catchUp(newest, mergeEmployee)
    return noMobile
  }
  const checked = await checkChoices(ask, form, newest)
  return checked.ok ? { ok: true, data: toFields(merged, newest, false) } : checked
}

async function readEmployee(ask: Ask, login: string) {
  const answer = await ask(getAccountProfile(login))
  if (!answer.ok) return isUnknownObject(answer) ? unknownObject : answer
  const { user } = answer.data
  return user ? ({ ok: true, data: user } as const) : unknownObject
}

async function checkMobile(ask: Ask, { t }: AccountFields): Promise<Answer<unknown>> {
  const number = t ? await ask(findTelnum(startSevenNumber(t))) : ({ ok: true, data: null } as const)
  return number.ok && number.data?.telnum ? { ok: false, reason: 'refused', error: [PHONE_USED] } : number
}
