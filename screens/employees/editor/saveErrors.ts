import { analyticsEvent } from '@/core/analytics/events'
import type { Answer } from '@/core/session/types'
import { currentTexts } from '@/texts/table'
import { findWeakness } from './employeeRules'
import type { EmployeeForm } from './useEmployeeForm'

/** The mobile is one of the company's own numbers: calls would go round in circles. */
export const PHONE_USED = 'PHONE_USED'

const fieldsOfCodes = {
  [PHONE_USED]: 'phone',
  ext_exists: 'ext',
  PASSWORD_ERROR_LENGTH: 'pass',
  PASSWORD_ERROR_USERNAME: 'pass',
  login_exists: 'login',
} as const

type Code = keyof typeof fieldsOfCodes

const isCode = (code: unknown): code is Code => typeof code === 'string' && Object.hasOwn(fieldsOfCodes, code)

const DENIED = 'Access Denied (996)'

/** Who saves himself is refused the fields that only others may change, although they came back unchanged. */
export function forgiveDenied(answer: Answer<unknown>): Answer<unknown> {
  if (answer.ok || !Array.isArray(answer.error)) return answer
  const codes = answer.error.filter(code => code !== DENIED)
  return codes.length ? { ...answer, error: codes } : { ok: true, data: null }
}

/** Refusals that have words of their own, at their fields. */
export const areCodes = (error: unknown) => Array.isArray(error) && error.every(isCode)

/** Shows each refusal at its field, and brings the user to the last one. */
export function showErrors(form: EmployeeForm, error: unknown) {
  const codes = Array.isArray(error) ? error.filter(isCode) : []
  const texts: Record<Code, string> = {
    [PHONE_USED]: currentTexts.ERROR_NUMBER_USED,
    ext_exists: currentTexts.GROUP_ERROR_EXT,
    PASSWORD_ERROR_LENGTH: findWeakness(form.values.pass) || currentTexts.ACCOUNT_PASSWORD,
    PASSWORD_ERROR_USERNAME: currentTexts.ACCOUNT_ERROR_PASS_NAME,
    login_exists: currentTexts.ACCOUNT_ERROR_LOGIN_EXISTS,
  }
  if (codes.includes('ext_exists')) analyticsEvent('edit_employee_error', 'error_type', 'num_busy')
  if (codes.includes('login_exists')) analyticsEvent('edit_employee_error', 'error_type', 'login_busy')

  // In the order of the record, so that the cursor ends where the last of them is.
  const inOrder = Object.keys(fieldsOfCodes)
    .filter(isCode)
    .filter(code => codes.includes(code))
  form.refuse(Object.fromEntries(inOrder.map(code => [fieldsOfCodes[code], texts[code]])))
  const last = inOrder.at(-1)
  if (last && last !== PHONE_USED) form.focus(fieldsOfCodes[last])
}
