import { CallBook, DAYS_KEPT } from './calls'
import { makeDepartments, type Department } from './departments'
import { makeClients, makeNumbers, makeSims, type CompanyNumber, type SimCard } from './numbers'
import { makePeople, type Person } from './people'
import { Random } from './random'

interface Size {
  people: number
  departments: number
  numbers: number
  clients: number
  callsPerDay: number
}

const usualSize: Size = { people: 24, departments: 5, numbers: 6, clients: 60, callsPerDay: 60 }
export const largeSize: Size = { people: 5000, departments: 150, numbers: 800, clients: 20_000, callsPerDay: 1100 }

export interface NamedFilter {
  name: string
  items: string[]
}

export interface BlackList {
  settings: Record<string, unknown>
  /** Number, or beginning of numbers with "*", to the reason. */
  telnums: Record<string, string>
}

export interface PushDevice {
  token: string | undefined
  enabled: boolean
  active: boolean
}

/** A company and everything that its people can change. It lives in memory only. */
export interface Company {
  /** Key of the operator that rents the exchange out. */
  partner: string
  timeZone: string
  /** Minutes to add to the company's time to get UTC. */
  offset: number
  /** What the company pays for. */
  services: string[]
  /** Days that calls and recordings are kept. */
  daysKept: number
  people: Person[]
  departments: Department[]
  numbers: CompanyNumber[]
  sims: SimCard[]
  calls: CallBook
  /** Text by call. */
  notes: Map<string, string>
  namedFilters: Map<string, NamedFilter>
  blackList: BlackList
  /** Missed calls that somebody wants to hear of, by login. */
  pushSubscriptions: Map<string, { groups: string[]; telnums: string[] }>
  pushDevices: Map<string, PushDevice>
}

export const moscow = { timeZone: 'Europe/Moscow', offset: -180 }

export function makeCompany(partner = 'pomira', size = usualSize, clock = moscow): Company {
  const seed = 2024
  const random = new Random(seed)
  const people = makePeople(size.people, random)
  const departments = makeDepartments(size.departments, people, random)
  const numbers = makeNumbers(size.numbers, random)
  const clients = makeClients(size.clients, random)
  // The call book keeps lists of its own: people come and go, but what has happened stays.
  const callers = { people: [...people], departments: [...departments], numbers: [...numbers], clients }
  return {
    partner,
    ...clock,
    services: ['push', 'analytics', 'record', 'emotion', 'sms', 'local_gw', 'callback', 'fax'],
    daysKept: DAYS_KEPT,
    people,
    departments,
    numbers,
    sims: partner === 'duskvane' ? makeSims(people) : [],
    calls: new CallBook({ ...callers, offset: clock.offset, seed, perDay: size.callsPerDay }),
    notes: new Map(),
    namedFilters: new Map([['1', { name: 'Реклама', items: numbers.slice(0, 3).map(({ number }) => number) }]]),
    blackList: { settings: { blockAnonyms: false }, telnums: { [clients[0] ?? '']: 'Спам', '7900123*': '' } },
    pushSubscriptions: new Map(),
    pushDevices: new Map(),
  }
}
