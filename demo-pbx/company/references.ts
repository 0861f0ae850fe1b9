import type { Company } from './company'
import { formatPhone } from './phones'
import { routesOf } from './routing'

export const UNKNOWN_OBJECT = 'Unknown domain object'

/** Whether a login or the id of a department is there. */
export function exists({ people, departments }: Company, id: string) {
  return people.some(({ login }) => login === id) || departments.some(department => department.id === id)
}

/** What would be without an answer if this employee or department went. */
export function findNeed({ receivers, numbers }: Company, id: string) {
  if (receivers.voicemail.length === 1 && receivers.voicemail[0] === id) return { error: 'vm' }
  if (receivers.fax.length === 1 && receivers.fax[0] === id) return { error: 'fax' }
  const number = numbers.find(({ routing }) => {
    return !routing.disabled && routesOf(routing).some(({ target }) => target === id)
  })
  return number && { error: 'tn', tn: number.number, ftn: formatPhone(number.number) }
}
