import { keepNewest, mergeLists } from '@/core/form/keepNewest'
import { getAccountProfile, type AccountFields } from '@/core/requests/employees'
import { unknownObject } from '@/core/session/checkEntity'
import type { Answer } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import type { ShortEntry } from '@/core/utils/collections'
import { toFields, toValues } from './employeeValues'
import type { EmployeeForm } from './useEmployeeForm'

const keyOf = ({ key }: ShortEntry) => key

/** What to send of an employee, whom somebody else may have changed since the form was filled. */
export async function readNewest(
  ask: Ask,
  { values, preValues = values }: EmployeeForm,
): Promise<Answer<AccountFields>> {
  const answer = await ask(getAccountProfile(values.login))
  if (!answer.ok) return answer
  const { user } = answer.data
  if (!user) return unknownObject
  const newest = toValues(user)
  const groups = mergeLists(
    [values, preValues, newest].map(({ groups }) => groups),
    keyOf,
  )
  return { ok: true, data: toFields({ ...keepNewest(values, preValues, newest), groups }, newest, false) }
}
