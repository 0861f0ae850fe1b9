import type { AccountRole } from '@/core/access/types'
import { byAnyAnswer } from '@/core/session/done'
import { isDone, lists, type Command } from '@/core/session/types'

/** Calls that follow an employee to the personal mobile. */
export interface ForwardingSettings {
  state: boolean
  /** Only the mobile rings. */
  forward?: boolean
  /** Seconds until the mobile joins in; null for at once. */
  delay?: string | null
}

/** An employee as the exchange keeps it; lists bring fewer fields than a single record. */
export interface AccountRecord {
  /** Login without the domain. */
  l: string
  n: string
  /** Position. */
  j?: string
  e?: string
  /** The personal mobile, plain and formatted. */
  t?: string
  ft?: string
  ext?: string
  /** The employee's phone is online. */
  sip?: unknown
  /** The corporate SIM card, plain and formatted. */
  sim?: string
  fsim?: string
  r?: AccountRole
  /** Preferred to `r` where both are there. */
  userRole?: AccountRole
  rr?: ForwardingSettings | null
  hasSipPass?: boolean
  sipPass?: string
  /** Departments that this employee heads. */
  userGroups?: { id: string; RealName: string }[]
}

/** What an editor sends of an employee. An empty password leaves the old one. */
export interface AccountFields {
  n?: string
  j?: string
  t?: string
  e?: string
  l?: string
  sim?: string
  r?: AccountRole
  pwd?: string
  rr?: ForwardingSettings
  ext?: string
  sipPass?: string
  gr?: string[]
}

export interface AccountSaved {
  /** Codes of the fields that the exchange refused. */
  errors?: string[]
  error?: unknown
}

/** Whether the company's version allows one more employee or department. */
export interface CanAddResult {
  limit?: number
  tariff?: string
  status?: 'canBuy' | 'manager' | 'changeVersion'
  algorithms?: { all?: boolean; evenly?: boolean }
  effectiveSale?: boolean
}

/** An `error` names what still needs the object: "vm", "fax", or the number `tn` that leads to it. */
export interface CanDeleteResult {
  error?: string
  tn?: string
  ftn?: string
}

export function getAccounts(): Command<{ users?: AccountRecord[]; limit?: number }> {
  return { '': 'users', compact: true, [lists]: ['users'] }
}

/** One employee, by login without the domain; no `user` when there is none any more. */
export function getAccountProfile(l: string): Command<{ user?: AccountRecord }> {
  return { '': 'userinfo', l, compact: true }
}

export function updateAccountSettings(fields: AccountFields = {}): Command<AccountSaved> {
  return { '': 'setuserinfo', compact: true, ...fields }
}

export function addUser(fields: AccountFields = {}): Command<AccountSaved> {
  return { '': 'adduser', compact: true, ...fields }
}

export function deleteAccountProfile(l: string): Command<unknown> {
  return { '': 'deleteuser', l, [isDone]: byAnyAnswer }
}

export function canAddUser(): Command<CanAddResult> {
  return { '': 'canadduser', compact: true }
}

/** Free internal numbers; the first is the one to propose. */
export function getAvailableExtension(): Command<string[]> {
  return { '': 'getavailableextensions' }
}

/** A token for one upload or removal of the own picture. */
export function getAvatarToken(): Command<{ token?: string }> {
  return { '': 'getavatartoken' }
}

/** Asks about an employee (login) or a department (id). */
export function canDelete(id: string): Command<CanDeleteResult> {
  return { '': 'candelete', id, compact: true }
}

/** Truthy while the employee (login) or the department (id) is there. */
export function objectExists(id: string): Command<unknown> {
  return { '': 'objectexists', id }
}
