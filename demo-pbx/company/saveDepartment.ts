import type { Company } from './company'
import type { Department, DepartmentSettings } from './departments'
import { findExtensionError } from './extensions'

/** What an editor sends of a department, in the exchange's own words. */
export interface DepartmentFields extends DepartmentSettings {
  n: string
  ext: string
  /** Members, and those of them who take calls, by login. */
  m: string[]
  cm: string[]
}

export function addDepartment(company: Company, fields: DepartmentFields) {
  const last = Math.max(0, ...company.departments.map(({ id }) => Number(id.replace(/\D/g, ''))))
  const fresh = { id: `dep${last + 1}`, name: '', extension: '', heads: [], members: [], answering: [], settings: {} }
  company.departments.push(fresh)
  saveDepartment(company, fresh, fields)
}

/** Replaces everything but the heads: what an editor leaves out is off. Members who have gone meanwhile are dropped. */
export function saveDepartment({ people }: Company, department: Department, fields: DepartmentFields) {
  const { n, ext, m, cm, ...settings } = fields
  const logins = new Set(people.map(({ login }) => login))
  const members = m.filter(login => logins.has(login))
  const answering = cm.filter(login => members.includes(login))
  Object.assign(department, { name: n, extension: ext, members, answering, settings })
}

/** Codes of all that keeps these fields from being saved; without a department they are for a new one. */
export function findDepartmentErrors(company: Company, { n, ext }: DepartmentFields, department?: Department) {
  const { plan, departments } = company
  const errors = [
    n.trim() === '' && 'name_empty',
    findExtensionError(company, ext, department),
    !department && departments.length >= plan.departments && 'limit',
  ]
  return errors.filter(error => typeof error === 'string')
}
