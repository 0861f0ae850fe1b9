import type { AccountRole } from '@/core/config/accountRole'
import { byTrue, byTrueOrNone } from '@/core/exchange/done'
import {
  anything,
  either,
  exactly,
  extra,
  flag,
  list,
  maybe,
  number,
  or,
  readOnly,
  record,
  text,
  word,
  type Kind,
  type Of,
} from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'

/** Calls that follow an employee to the personal mobile. */
export interface ForwardingSettings {
  state: boolean
  /** Only the mobile rings. */
  forward?: boolean
  /** Seconds until the mobile joins in; null for at once. */
  delay?: string | null
}

const forwarding: Kind<ForwardingSettings> = record({ state: or(flag, false) }, { forward: flag, delay: text })

/** An employee as the exchange keeps it; lists bring fewer fields than a single record. */
const employee = record(
  {
    /** Login without the domain. */
    l: text,
    n: or(text, ''),
  },
  {
    /** Position. */
    j: text,
    e: text,
    /** The personal mobile, plain and formatted. */
    t: text,
    ft: text,
    ext: text,
    /** The employee's phone is online. */
    sip: anything,
    /** The corporate SIM card, plain and formatted. */
    sim: text,
    fsim: text,
    r: word<AccountRole>(),
    /** Preferred to `r` where both are there. */
    userRole: word<AccountRole>(),
    rr: forwarding,
    hasSipPass: flag,
    sipPass: text,
    /** Departments that this employee heads. */
    userGroups: list(readOnly(record({ id: text }, { RealName: text }))),
  },
)
export type AccountRecord = Of<typeof employee>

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

/** The distributions of calls that the company's version has. */
export const algorithms = record({}, { all: flag, evenly: flag })

/** Whether the company's version allows one more employee or department. */
export const allowance = record(
  {},
  {
    limit: number,
    tariff: text,
    status: word<'canBuy' | 'manager' | 'changeVersion'>(),
    algorithms,
  },
)
export type CanAddResult = Of<typeof allowance>

/** What still needs an employee or a department: "vm", "fax", or the number `tn` that leads there. */
export const need = record({}, { error: text, tn: text, ftn: text })
export type CanDeleteResult = Of<typeof need>

export const getAccounts = () =>
  ({
    '': 'users',
    compact: true,
    [reply]: record({ users: readOnly(list(employee)) }, { limit: extra(number) }),
  }) satisfies Command

/** One employee, by login without the domain; no `user` when there is none any more. */
export const getAccountProfile = (l: string) =>
  ({
    '': 'userinfo',
    l,
    compact: true,
    [reply]: record({ user: maybe(employee) }, {}),
  }) satisfies Command

export const updateAccountSettings = (fields: AccountFields = {}): Command => ({
  '': 'setuserinfo',
  compact: true,
  ...fields,
  [isDone]: byTrue,
})

export const addUser = (fields: AccountFields = {}): Command => ({
  '': 'adduser',
  compact: true,
  ...fields,
  [isDone]: byTrue,
})

export const deleteAccountProfile = (l: string): Command => ({ '': 'deleteuser', l, [isDone]: byTrueOrNone })

export const canAddUser = () => ({ '': 'canadduser', compact: true, [reply]: allowance }) satisfies Command

/** Without any there is nothing to propose, and the editor opens all the same. */
const proposals = readOnly(or(list(text), []))

/** Free internal numbers; the first is the one to propose. */
export const getAvailableExtension = () => ({ '': 'getavailableextensions', [reply]: proposals }) satisfies Command

/** A token for one upload or removal of the own picture. */
export const getAvatarToken = () => ({ '': 'getavatartoken', [reply]: record({ token: text }, {}) }) satisfies Command

const permission = either(record({}, {}), exactly(true))

/** Asks about an employee (login) or a department (id). A refusal says in its details what the object is needed for. */
export const canDelete = (id: string) => ({ '': 'candelete', id, compact: true, [reply]: permission }) satisfies Command

/** Truthy while the employee (login) or the department (id) is there. */
export const objectExists = (id: string) => ({ '': 'objectexists', id, [reply]: or(anything, false) }) satisfies Command
