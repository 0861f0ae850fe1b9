import { adminCommand, command, type Caller, type Command } from '../command'
import { describeDepartment, summarizeDepartment } from '../company/departments'
import { describeLimit, isHarvik } from '../company/plan'
import { oneOf, text } from '../fields'

export const departments: Record<string, Command> = {
  groups: command({ compact: oneOf(true) }, caller => {
    const { plan } = caller.company
    const restricted = { lightRestrictGroup: true, tariff: plan.name }
    return { response: { groups: plan.departments ? seenBy(caller).map(summarizeDepartment) : restricted } }
  }),

  groupnames: command({}, ({ company }) => ({
    response: { groups: Object.fromEntries(company.departments.map(({ id, name }) => [id, name])) },
  })),

  groupinfo: command({ compact: oneOf(true), id: text }, (caller, { id }) => {
    const { company } = caller
    const department = seenBy(caller).find(one => one.id === id)
    if (!department) return { response: {} }
    const { distributions, more } = company.plan
    const limits = isHarvik(company) && { algorithms: distributions, isManager: more === 'manager' }
    return { response: { group: { ...describeDepartment(department, company.people), ...limits } } }
  }),

  canaddgroup: adminCommand({ compact: oneOf(true) }, ({ company }) => ({
    response: describeLimit(company, company.plan.departments),
  })),
}

/** A department head sees the own departments only. */
function seenBy({ company, person }: Caller) {
  if (person.role !== 'h') return company.departments
  return company.departments.filter(({ heads }) => heads.includes(person.login))
}
