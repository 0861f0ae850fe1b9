import { adminCommand, command, type Caller, type Command } from '../command'
import { describeDepartment, distributions, summarizeDepartment } from '../company/departments'
import { describeLimit, isHarvik } from '../company/plan'
import { findNeed, forget, renameTarget, UNKNOWN_OBJECT } from '../company/references'
import { addDepartment, findDepartmentErrors, saveDepartment } from '../company/saveDepartment'
import { flag, listOf, maybe, number, oneOf, orNull, record, text } from '../fields'

const message = maybe(orNull(text))
const option = maybe(orNull(flag))

const department = {
  compact: oneOf(true),
  n: text,
  ext: text,
  co: oneOf(...distributions),
  cd: number,
  tm: number,
  tmd: maybe(text),
  vm: message,
  vmn: message,
  adv: record({
    st: option,
    queue: option,
    cb: option,
    media: message,
    median: message,
    cbmedia: message,
    cbmedian: message,
  }),
  m: listOf(text),
  cm: listOf(text),
}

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
    const found = seenBy(caller).find(one => one.id === id)
    if (!found) return { response: {} }
    const limits = isHarvik(company) && {
      algorithms: company.plan.distributions,
      isManager: company.plan.more === 'manager',
    }
    return { response: { group: { ...describeDepartment(found, company.people), ...limits } } }
  }),

  canaddgroup: adminCommand({ compact: oneOf(true) }, ({ company }) => ({
    response: describeLimit(company, company.plan.departments),
  })),

  addgroup: adminCommand(department, ({ company }, { compact: _compact, ...fields }) => {
    const errors = findDepartmentErrors(company, fields)
    if (errors.length) return refuse(errors)
    addDepartment(company, fields)
    return { response: {} }
  }),

  setgroupinfo: command({ ...department, id: text }, (caller, { compact: _compact, id, ...fields }) => {
    const { company, person } = caller
    const found = seenBy(caller).find(one => one.id === id)
    if (!found) return refuse([UNKNOWN_OBJECT])
    const keepsNames = fields.n === found.name && fields.ext === found.extension
    if (person.role !== 'a' && (person.role !== 'h' || !keepsNames)) return refuse(['FORBIDDEN'])
    const errors = findDepartmentErrors(company, fields, found)
    if (errors.length) return refuse(errors)
    saveDepartment(company, found, fields)
    renameTarget(company, id, found.name)
    return { response: {} }
  }),

  deletegroup: adminCommand({ id: text }, ({ company }, { id }) => {
    if (!company.departments.some(one => one.id === id)) return refuse([UNKNOWN_OBJECT])
    const need = findNeed(company, id)
    if (need) return { response: need }
    forget(company, id)
    return { response: {} }
  }),
}

/** One code comes alone, several as a list. */
const refuse = (errors: string[]) => ({ response: { error: errors.length === 1 ? errors[0] : errors } })

/** A department head sees the own departments only. */
function seenBy({ company, person }: Caller) {
  if (person.role !== 'h') return company.departments
  return company.departments.filter(({ heads }) => heads.includes(person.login))
}
