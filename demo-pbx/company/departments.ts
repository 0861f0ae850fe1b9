import type { Person } from './people'
import { formatPhone } from './phones'
import type { Random } from './random'

export const distributions = ['ALL', 'EVENLY', 'BYORDER', 'WATERFALL', 'NOBODY'] as const

/** How a department takes its calls, in the exchange's own words. */
export interface DepartmentSettings {
  /** Distribution, and the seconds that one member rings. */
  co?: (typeof distributions)[number] | undefined
  cd?: number | undefined
  /** Seconds until a call counts as unanswered. */
  tm?: number | undefined
  /** Where it goes then: "#+" and a number, "@" and a department, a login; the answering machine without it. */
  tmd?: string | undefined
  /** An own message of the answering machine: storage name and name. */
  vm?: string | null | undefined
  vmn?: string | null | undefined
  /** What callers who wait long are offered. */
  adv?: PatienceOptions | undefined
}

export interface PatienceOptions {
  st?: boolean | null | undefined
  queue?: boolean | null | undefined
  cb?: boolean | null | undefined
  media?: string | null | undefined
  median?: string | null | undefined
  cbmedia?: string | null | undefined
  cbmedian?: string | null | undefined
}

export interface Department {
  id: string
  name: string
  extension: string
  heads: string[]
  members: string[]
  /** Members who take calls, in the order in which they ring. */
  answering: string[]
  settings: DepartmentSettings
}

const names = ['Продажи', 'Support', 'Бухгалтерия', 'Склад', 'Marketing', 'Доставка', 'Қызмет көрсету', 'Purchasing']

const noMessages = { media: null, median: null, cbmedia: null, cbmedian: null }
const settings: DepartmentSettings[] = [
  { co: 'BYORDER', cd: 15, tm: 60, vm: null, vmn: null, adv: { st: true, queue: true, cb: false, ...noMessages } },
  { co: 'ALL', cd: 15, tm: 120, tmd: '#+79005550101', vm: null, vmn: null, adv: { st: false, ...noMessages } },
  { co: 'EVENLY', cd: 20, tm: 30, tmd: 'user', vm: null, vmn: null },
  { co: 'NOBODY' },
  { co: 'WATERFALL', cd: 10, tm: 300, tmd: '@dep1', adv: { st: true, queue: false, cb: true, ...noMessages } },
]

export function makeDepartments(count: number, people: Person[], random: Random): Department[] {
  const heads = people.filter(({ role }) => role === 'h')
  return Array.from({ length: count }, (_, index) => {
    const head = heads[index % heads.length]?.login ?? ''
    // One department of a large company is large, too.
    const size = index === 0 && people.length > 800 ? 250 : random.between(2, 12)
    const others = Array.from({ length: size }, () => random.pick(people).login)
    const members = [...new Set([head, ...others])]
    const round = Math.floor(index / names.length)
    const taken = settings[index % settings.length] ?? {}
    return {
      id: `dep${index + 1}`,
      name: [names[index % names.length], round || ''].join(' ').trim(),
      extension: String((people.length < 800 ? 900 : 9000) + index),
      heads: [head],
      members,
      answering: taken.co === 'NOBODY' ? [] : members.slice(1).reverse(),
      settings: structuredClone(taken),
    }
  })
}

export function summarizeDepartment({ id, name, members, answering, settings: { co } }: Department) {
  return { id, n: name, m: members.length, cm: answering.length, co }
}

export function describeDepartment(
  { id, name, extension, members, answering, settings }: Department,
  people: Person[],
) {
  const known = new Map(people.map(person => [person.login, person]))
  const describe = (login: string) => {
    const person = known.get(login)
    return { '': login, n: person?.name, j: person?.position, userRole: person?.role }
  }
  const outside = settings.tmd?.match(/^#\+?(\d+)$/)?.[1]
  return {
    ...settings,
    id,
    n: name,
    ext: extension,
    tmdf: outside && formatPhone(outside),
    m: members.map(describe),
    cm: answering.map(describe),
  }
}
