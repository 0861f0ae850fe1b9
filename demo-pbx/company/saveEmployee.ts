import { isDeepStrictEqual } from 'node:util'
import type { Company } from './company'
import { findExtensionError } from './extensions'
import type { Forwarding, Person, Role } from './people'
import { giveSim } from './sims'

/** What an editor sends of an employee, in the exchange's own words. What is left out stays as it is. */
export interface EmployeeFields {
  l: string
  n?: string | undefined
  j?: string | undefined
  t?: string | undefined
  e?: string | undefined
  ext?: string | undefined
  r?: Role | undefined
  /** The number of a SIM card, "" for none. */
  sim?: string | undefined
  /** "" keeps the password. */
  pwd?: string | undefined
  /** "" removes the password of the desk phone. */
  sipPass?: string | undefined
  rr?: Forwarding | undefined
  /** Departments that the employee heads. */
  gr?: string[] | undefined
}

const LEAST_PASSWORD = 6

/** Codes of all that keeps these fields from being saved; without a person they are for a new one. */
export function findEmployeeErrors(company: Company, fields: EmployeeFields, domain: string, person?: Person) {
  const { l, ext, pwd = '', sim } = fields
  const card = company.sims.find(({ number }) => number === sim)
  const isCardFree = card && (typeof card.owner !== 'string' || ['', l].includes(card.owner))
  const errors = [
    !person && company.people.some(({ login }) => login === l) && 'login_exists',
    ext !== undefined && findExtensionError(company, ext, person),
    (pwd || !person) && pwd.length < LEAST_PASSWORD && 'PASSWORD_ERROR_LENGTH',
    [l, domain].some(name => isMostOf(name, pwd)) && 'PASSWORD_ERROR_USERNAME',
    sim && !isCardFree && 'sim_busy',
  ]
  return errors.filter(error => typeof error === 'string' && error !== '')
}

function isMostOf(name: string, password: string) {
  return name.length * 2 > password.length && password.toLowerCase().includes(name.toLowerCase())
}

export function addEmployee(company: Company, fields: EmployeeFields) {
  const person: Person = {
    login: fields.l,
    name: '',
    position: '',
    role: 'u',
    password: '',
    extension: '',
    email: '',
    mobile: '',
    forwarding: { state: false },
    sipPassword: undefined,
    online: false,
    picture: undefined,
  }
  company.people.push(person)
  saveEmployee(company, person, fields)
}

export function saveEmployee(company: Company, person: Person, fields: EmployeeFields) {
  person.name = fields.n ?? person.name
  person.position = fields.j ?? person.position
  person.mobile = fields.t ?? person.mobile
  person.email = fields.e ?? person.email
  person.extension = fields.ext ?? person.extension
  person.role = fields.r ?? person.role
  person.password = fields.pwd || person.password
  person.forwarding = { ...person.forwarding, ...fields.rr }
  if (fields.sipPass !== undefined) person.sipPassword = fields.sipPass || undefined
  if (fields.sim !== undefined) bindSim(company, person.login, fields.sim)
  if (fields.gr) setHeaded(company, person.login, fields.gr)
}

function bindSim(company: Company, login: string, number: string) {
  for (const card of company.sims) {
    if (card.number === number) giveSim(company, card, login)
    else if (card.owner === login) giveSim(company, card, '')
  }
}

function setHeaded({ departments }: Company, login: string, ids: string[]) {
  for (const department of departments) {
    if (department.heads.includes(login) === ids.includes(department.id)) continue
    const others = department.heads.filter(head => head !== login)
    department.heads = ids.includes(department.id) ? [...others, login] : others
  }
}

const ownFields = ['n', 'e', 't', 'pwd', 'rr']
const fieldsForHeads = ['t', 'rr']

/** What this asker may save of the employee, and whether the exchange complains about the rest. */
export function limitFields(asker: Person, person: Person, current: EmployeeFields, fields: EmployeeFields) {
  if (asker.role === 'a') return { allowed: fields, isDenied: false }
  const names = asker === person ? ownFields : asker.role === 'h' ? fieldsForHeads : []
  const allowed: EmployeeFields = { l: fields.l }
  let isDenied = asker.role !== 'h' // users get the complaint even when they send back their role as it was
  for (const [name, value] of Object.entries(fields)) {
    if (names.includes(name)) Object.assign(allowed, { [name]: value })
    else if (!isDeepStrictEqual(value, current[name as keyof EmployeeFields])) isDenied = true
  }
  return { allowed, isDenied }
}
