import { splitAccount } from '@/core/exchange/accountAddress'
import type { Answer, Ask } from '@/core/exchange/types'
import { isMissing, mergeVersions } from '@/core/form/merge'
import { isUnknownObject, unknownObject } from '@/core/loading/checkEntity'
import { createOnce } from '@/core/loading/createOnce'
import { addUser, getAccountProfile, updateAccountSettings, type AccountFields } from '@/core/requests/employees'
import { findTelnum } from '@/core/requests/numbers'
import { saveOwnPassword } from '@/core/session/saveOwnPassword'
import { store } from '@/core/store/store'
import { startSevenNumber } from '@/core/utils/phones'
import { checkChoices } from './checkChoices'
import { employeeRules } from './employeeRules'
import { mergeEmployee, toFields, toNewLogin, toValues, type EmployeeValues } from './employeeValues'
import { forgiveDenied, noMobile, PHONE_USED } from './saveErrors'
import type { EmployeeForm } from './useEmployeeForm'

/** Takes somebody new into the company. Answers the login that he was made with: it stays, whatever is corrected later. */
export async function createEmployee(ask: Ask, form: EmployeeForm): Promise<Answer<string>> {
  const { values, preValues: opened = values } = form
  let { login } = values
  const answer = await createOnce<EmployeeValues, unknown>(opened, values, {
    findAlike: sent => findEmployees(ask, sent),
    async create() {
      const fields = toFields(values, opened, true)
      const checked = await checkChoices(ask, form, values, opened)
      if (!checked.ok) return checked
      const mobile = await checkMobile(ask, fields)
      return mobile.ok ? ask(addUser(fields)) : mobile
    },
    change(made, versions) {
      form.handleChange((login = made), 'login')
      return changeEmployee(ask, { ...form, login, versions })
    },
  })
  return answer.ok ? { ok: true, data: login } : answer
}

/** The logins that somebody has who was made like one of these. Any refusal says that nobody has the login. */
async function findEmployees(ask: Ask, sent: readonly EmployeeValues[]): Promise<Answer<readonly string[]>> {
  const found: string[] = []
  for (const login of new Set(sent.map(one => toNewLogin(one.login)))) {
    const known = await readEmployee(ask, login)
    if (!known.ok && known.reason !== 'refused') return known
    if (known.ok && sent.some(({ name }) => name === known.data.n)) found.push(login)
  }
  return { ok: true, data: found }
}

const pickAll = (fields: AccountFields) => fields

/**
 * Changes somebody. `pick` takes out what this user may save: what has no field in his form goes back as the exchange
 * has it.
 */
export async function changeEmployee(ask: Ask, form: EmployeeForm, pick = pickAll): Promise<Answer<unknown>> {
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
  const { versions, login } = form
  const user = await readEmployee(ask, login)
  if (!user.ok) return user
  if (isMissing(versions[0].groups, user.data.userGroups)) return { ok: false, reason: 'refused' }
  const newest = toValues(user.data)
  const merged = { ...mergeVersions(mergeEmployee, versions, newest), login }
  // All other rules look at one field alone: at what the user has entered, or the exchange has taken already.
  if (form.isEditable('phone') && employeeRules(newest, false).phone?.(merged.phone, merged)) {
    form.catchUp(newest, mergeEmployee)
    return noMobile
  }
  const checked = await checkChoices(ask, form, merged, newest)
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
