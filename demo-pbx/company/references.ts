import type { Company } from './company'
import { formatPhone } from './phones'
import { routesOf } from './routing'
import { giveSim } from './sims'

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

/** Takes an employee or a department that has gone out of everything that is left. */
export function forget(company: Company, id: string) {
  company.people = company.people.filter(({ login }) => login !== id)
  company.departments = company.departments.filter(department => department.id !== id)
  const others = (list: string[]) => list.filter(one => one !== id)
  for (const department of company.departments) {
    const { heads, members, answering, settings } = department
    Object.assign(department, { heads: others(heads), members: others(members), answering: others(answering) })
    if ([id, `@${id}`].includes(settings.tmd ?? '')) delete settings.tmd
  }
  for (const menu of Object.values(company.menus)) menu.Items = menu.Items?.filter(({ Data }) => Data !== id)
  for (const card of company.sims) if (card.owner === id) giveSim(company, card, '')
  const { voicemail, fax } = company.receivers
  company.receivers = { voicemail: others(voicemail), fax: others(fax) }
}

/** Routes show the name of what they lead to. */
export function renameTarget({ numbers }: Company, id: string, name: string) {
  for (const { routing } of numbers) {
    for (const route of routesOf(routing)) if (route.target === id) route.targetName = name
  }
}
