import { command, type Command } from '../command'
import { describePerson, summarizePerson } from '../company/people'
import { oneOf, text } from '../fields'

export const employees: Record<string, Command> = {
  users: command({ compact: oneOf(true) }, ({ company }) => ({
    response: { users: company.people.map(summarizePerson) },
  })),

  userinfo: command({ l: text, compact: oneOf(true) }, ({ company }, { l }) => {
    const person = company.people.find(({ login }) => login === l)
    if (!person) return { response: {} }
    const heads = company.departments.filter(({ head }) => head === l).map(({ id, name }) => ({ id, RealName: name }))
    return { response: { user: { ...describePerson(person), userGroups: heads } } }
  }),
}
