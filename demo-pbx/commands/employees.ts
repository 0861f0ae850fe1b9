import { adminCommand, command, type Command } from '../command'
import { describePerson, summarizePerson } from '../company/people'
import { formatPhone } from '../company/phones'
import { describeLimit } from '../company/plan'
import { exists, findNeed, UNKNOWN_OBJECT } from '../company/references'
import { oneOf, text } from '../fields'

export const employees: Record<string, Command> = {
  users: command({ compact: oneOf(true) }, ({ company }) => {
    const sims = new Map(company.sims.map(({ owner, number }) => [owner, number]))
    const users = company.people.map(person => ({ ...summarizePerson(person), sim: sims.get(person.login) }))
    return { response: { users, limit: company.plan.employees } }
  }),

  userinfo: command({ l: text, compact: oneOf(true) }, ({ company, person: asker }, { l }) => {
    const person = company.people.find(({ login }) => login === l)
    if (!person) return { response: {} }
    const sim = company.sims.find(({ owner }) => owner === l)?.number
    const userGroups = company.departments
      .filter(({ heads }) => heads.includes(l))
      .map(({ id, name }) => ({ id, RealName: name }))
    const secret = asker.role === 'a' && { sipPass: person.sipPassword }
    return {
      response: { user: { ...describePerson(person), ...secret, sim, fsim: sim && formatPhone(sim), userGroups } },
    }
  }),

  canadduser: adminCommand({ compact: oneOf(true) }, ({ company }) => ({
    response: describeLimit(company, company.plan.employees),
  })),

  /** Free internal numbers. */
  getavailableextensions: adminCommand({}, ({ company: { people, departments } }) => {
    const taken = new Set([...people, ...departments].map(({ extension }) => extension))
    const first = 2 * 10 ** ((people[0]?.extension.length ?? 3) - 1)
    const all = Array.from({ length: first * 4 }, (_, index) => String(first + index))
    return { response: all.filter(extension => !taken.has(extension)).slice(0, 20) }
  }),

  objectexists: command({ id: text }, ({ company }, { id }) => ({ response: exists(company, id) })),

  candelete: adminCommand({ id: text, compact: oneOf(true) }, ({ company }, { id }) =>
    exists(company, id) ? { response: findNeed(company, id) ?? {} } : { error: UNKNOWN_OBJECT },
  ),
}
