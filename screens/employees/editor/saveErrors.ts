import { analyticsEvent } from '@/core/analytics/events'
import type { Answer, Failure } from '@/core/exchange/types'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import type { EmployeeForm } from './useEmployeeForm'

/** The mobile is one of the company's own numbers: calls would go round in circles. */
export const PHONE_USED = 'PHONE_USED'

/** Calls are to go to the mobile, and there is none: somebody else has changed one of the two. The form says so itself. */
export const noMobile: Failure = { ok: false, reason: 'refused', error: 'NO_MOBILE' }

interface Refusal {
  field: 'phone' | 'ext' | 'pass' | 'login'
  words: TextKey
  /** What the reports call it. */
  type?: string
}

/** By their codes, in the order of the record: the cursor ends where the last of them is. */
const refusals: Record<string, Refusal> = {
  [PHONE_USED]: { field: 'phone', words: 'ERROR_NUMBER_USED' },
  ext_exists: { field: 'ext', words: 'GROUP_ERROR_EXT', type: 'num_busy' },
  PASSWORD_ERROR_LENGTH: { field: 'pass', words: 'ACCOUNT_PASSWORD' },
  PASSWORD_ERROR_USERNAME: { field: 'pass', words: 'ACCOUNT_ERROR_PASS_NAME' },
  login_exists: { field: 'login', words: 'ACCOUNT_ERROR_LOGIN_EXISTS', type: 'login_busy' },
}

const DENIED = 'Access Denied (996)'

/** Who saves himself is refused the fields that only others may change, although they came back unchanged. */
export function forgiveDenied(answer: Answer<unknown>): Answer<unknown> {
  if (answer.ok || !Array.isArray(answer.error)) return answer
  const codes = answer.error.filter(code => code !== DENIED)
  return codes.length ? { ...answer, error: codes } : { ok: true, data: null }
}

const codesOf = ({ error }: Failure) => (Array.isArray(error) ? error.map(String) : [])
const findRefusals = (failure: Failure) =>
  Object.entries(refusals).flatMap(([code, refusal]) => (codesOf(failure).includes(code) ? refusal : []))

/** Whether all that is wrong belongs to fields. */
export const hasField = (failure: Failure) =>
  failure === noMobile ||
  (Array.isArray(failure.error) && codesOf(failure).every(code => Object.hasOwn(refusals, code)))

/** For somebody who doesn't see the fields any more. */
export function describeRefusal(failure: Failure) {
  const [first] = hasField(failure) ? findRefusals(failure) : []
  return first && currentTexts[first.words]
}

/** Shows each refusal at its field, and brings the user to the last one. */
export function showErrors(form: EmployeeForm, failure: Failure) {
  if (failure === noMobile) return form.focus('phone')
  const found = findRefusals(failure)
  for (const { type } of found) if (type) analyticsEvent('edit_employee_error', 'error_type', type)
  form.refuse(Object.fromEntries(found.map(({ field, words }) => [field, currentTexts[words]])))
  const last = found.at(-1)?.field
  if (last && last !== 'phone') form.focus(last)
}
