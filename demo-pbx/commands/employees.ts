import { adminCommand, command, noReply, type Caller, type Command } from '../command'
import type { Company } from '../company/company'
import { listFreeExtensions } from '../company/extensions'
import { describePerson, summarizePerson, type Person } from '../company/people'
import { formatPhone } from '../company/phones'
import { describeLimit } from '../company/plan'
import { exists, findNeed, forget, renameTarget, UNKNOWN_OBJECT } from '../company/references'
import { addEmployee, findEmployeeErrors, limitFields, saveEmployee } from '../company/saveEmployee'
import { makeUploadToken } from '../company/tokens'
import { flag, listOf, maybe, oneOf, orNull, record, text } from '../fields'

const employee = {
  compact: oneOf(true),
  l: text,
  n: text,
  j: maybe(text),
  t: maybe(text),
  e: maybe(text),
  ext: maybe(text),
  sim: maybe(text),
  r: maybe(oneOf('a', 'h', 'u', 'r')),
  pwd: text,
  rr: record({ state: flag, forward: maybe(flag), delay: maybe(orNull(text)) }),
  sipPass: maybe(text),
  gr: maybe(listOf(text)),
}

export const employees: Record<string, Command> = {
  users: command({ compact: oneOf(true) }, ({ company }) => {
    const sims = new Map(company.sims.map(({ owner, number }) => [owner, number]))
    const users = company.people.map(person => ({ ...summarizePerson(person), sim: sims.get(person.login) }))
    return { response: { users, limit: company.plan.employees } }
  }),

  userinfo: command({ l: text, compact: oneOf(true) }, ({ company, person: asker }, { l }) => {
    const person = findPerson(company, l)
    if (!person) return { response: {} }
    const secret = asker.role === 'a' && { sipPass: person.sipPassword }
    return { response: { user: { ...describeEmployee(company, person), ...secret } } }
  }),

  canadduser: adminCommand({ compact: oneOf(true) }, ({ company }) => ({
    response: describeLimit(company, company.plan.employees),
  })),

  getavailableextensions: adminCommand({}, ({ company }) => ({ response: listFreeExtensions(company, 20) })),

  adduser: adminCommand(employee, ({ company, host }, { compact: _compact, ...fields }) => {
    const { plan, people } = company
    const errors = findEmployeeErrors(company, fields, domainOf(host))
    if (plan.employees >= 0 && people.length >= plan.employees) errors.push('limit')
    if (errors.length) return { response: { errors } }
    addEmployee(company, { ...fields, ext: fields.ext ?? listFreeExtensions(company, 1)[0] })
    return { response: {} }
  }),

  setuserinfo: command(employee, (caller, { compact: _compact, ...fields }) => {
    const { company, person: asker, host } = caller
    const person = findPerson(company, fields.l)
    if (!person) return { response: { error: `${UNKNOWN_OBJECT}: ${fields.l}` } }
    const { userGroups, ...known } = describeEmployee(company, person)
    const current = { ...known, sim: known.sim ?? '', pwd: '', gr: userGroups.map(({ id }) => id) }
    const { allowed, isDenied } = limitFields(asker, person, current, fields)
    const denied = isDenied ? ['Access Denied (996)'] : []
    const errors = findEmployeeErrors(company, allowed, domainOf(host), person)
    if (errors.length) return { response: { errors: [...denied, ...errors] } }
    saveEmployee(company, person, allowed)
    renameTarget(company, person.login, person.name)
    const answer = { response: isDenied ? { errors: denied } : {} }
    return asker === person && allowed.pwd ? endSession(caller, answer) : answer
  }),

  objectexists: command({ id: text }, ({ company }, { id }) => ({ response: exists(company, id) })),

  /** Asks about employees and departments. */
  candelete: adminCommand({ id: text, compact: oneOf(true) }, ({ company }, { id }) =>
    exists(company, id) ? { response: findNeed(company, id) ?? {} } : { error: UNKNOWN_OBJECT },
  ),

  deleteuser: adminCommand({ l: text }, ({ company, person }, { l }) => {
    if (!findPerson(company, l)) return { error: UNKNOWN_OBJECT }
    const refusal = l === person.login ? 'FORBIDDEN' : findNeed(company, l)?.error
    if (refusal) return { error: refusal }
    forget(company, l)
    return { response: {} }
  }),

  getavatartoken: command({}, ({ person }) => ({ response: { token: makeUploadToken(person) } })),
}

const findPerson = ({ people }: Company, l: string) => people.find(({ login }) => login === l)
const domainOf = (host: string) => host.split(':')[0] ?? ''

function describeEmployee({ sims, departments }: Company, person: Person) {
  const sim = sims.find(({ owner }) => owner === person.login)?.number
  const headed = departments.filter(({ heads }) => heads.includes(person.login))
  const userGroups = headed.map(({ id, name }) => ({ id, RealName: name }))
  return { ...describePerson(person), sim, fsim: sim && formatPhone(sim), userGroups }
}

/** A new password of one's own is answered, or ends the session, or both. */
function endSession<Answer>({ company, session }: Caller, answer: Answer) {
  if (company.newPasswordEnds !== 'nothing') setImmediate(() => session.signOut())
  return company.newPasswordEnds === 'session without answer' ? noReply : answer
}
