import type { AccountRole } from '@/core/config/accountRole'
import { defaultPassword } from '@/core/config/constants'
import { byEntry, byField } from '@/core/form/merge'
import type { AccountFields, AccountRecord, ForwardingSettings } from '@/core/requests/employees'
import type { ShortEntry } from '@/core/utils/collections'
import { isNumber, maskPhone } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'
import { cardNumber } from '../sims/simMode'

/** What can be edited of an employee. */
export interface EmployeeValues {
  name: string
  login: string
  /** `defaultPassword` stands for one that nobody has touched. */
  pass: string
  /** The password of the desk phone; null for an employee without one. */
  sipPass: string | null
  post: string
  /** Missing when the exchange doesn't say: nobody is given another role by chance. */
  law: AccountRole | undefined
  /** The departments that he heads. */
  groups: readonly ShortEntry[]
  ext: string
  email: string
  /** The SIM card, as people read its number. */
  sim: string
  phone: string
  forwarding: ForwardingSettings
}

/** The decisions that make up an employee. */
export const mergeEmployee = byField<EmployeeValues>({
  parts: { groups: byEntry(({ key }: ShortEntry) => key), forwarding: byField() },
})

export const toValues = (employee: AccountRecord): EmployeeValues => ({
  name: employee.n,
  login: employee.l,
  pass: defaultPassword,
  sipPass: employee.hasSipPass ? employee.sipPass || defaultPassword : null,
  post: employee.j ?? '',
  law: (employee.userRole ?? employee.r) || undefined,
  groups: (employee.userGroups ?? []).map(({ id, RealName = '' }) => ({ key: id, value: RealName })),
  ext: employee.ext ?? '',
  email: employee.e ?? '',
  sim: cardNumber({ tn: employee.sim ?? '', ftn: employee.fsim }),
  phone: employee.t ?? '',
  forwarding: {
    ...employee.rr,
    state: !!employee.rr?.state,
    forward: !!employee.rr?.forward,
    delay: employee.rr?.delay || null,
  },
})

export const makeNewValues = (extension = ''): EmployeeValues => ({
  ...toValues({ l: '', n: '', r: 'u', ext: extension, j: currentTexts.SETTINGS_ACCOUNTS_PLACEHOLDER_POST }),
  pass: '',
})

/** What the exchange is sent. Two forms that send the same are alike: nothing has been changed. */
export const toFields = (values: EmployeeValues, loaded: EmployeeValues, isNew: boolean): AccountFields => ({
  n: values.name,
  j: values.post,
  t: isNumber(values.phone) ? maskPhone(values.phone) : values.phone,
  e: values.email,
  ext: values.ext || undefined,
  l: isNew ? toNewLogin(values.login) : values.login,
  sim: maskPhone(values.sim),
  r: values.law,
  pwd: isKept(values.pass, loaded.pass) ? '' : values.pass,
  rr: values.forwarding.state ? values.forwarding : { state: false },
  sipPass: isNew || !isKept(values.sipPass, loaded.sipPass) ? (values.sipPass ?? '') : undefined,
  gr: values.groups.map(({ key }) => key),
})

/** A field that was emptied and left alone, or filled with its own stand-in, still means the old password. */
export const isKept = (value: string | null, loaded: string | null) =>
  value === loaded || (loaded === defaultPassword && value === '')

/** Short numbers are extensions: a login of digits alone gets a letter in front. */
export function toNewLogin(typed: string) {
  const login = typed.trim()
  return /^\d{1,5}$/.test(login) ? `u${login}` : login
}
