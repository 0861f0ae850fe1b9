import { makeBlackList, type BlackList } from './blackList'
import { CallBook, DAYS_KEPT } from './calls'
import { makeCrms, type Crm } from './crms'
import { makeDepartments, type Department } from './departments'
import { makeFinance, type Finance } from './finance'
import type { GreetingName } from './greetings'
import { makeSounds, MOST_SOUNDS, type Sound } from './media'
import { makeMenus, type Menus } from './menus'
import { makeClients, makeNumbers, type CompanyNumber } from './numbers'
import { makePeople, type Person } from './people'
import { makePlan, type Plan } from './plan'
import { Random } from './random'
import { addSimNumber, makeSims, type SimCard } from './sims'
import { timeZones } from './timeZones'

interface Size {
  people: number
  departments: number
  numbers: number
  sims: number
  clients: number
  callsPerDay: number
}

const usualSize: Size = { people: 24, departments: 8, numbers: 14, sims: 40, clients: 60, callsPerDay: 60 }
export const largeSize: Size = {
  people: 5000,
  departments: 300,
  numbers: 2000,
  sims: 2000,
  clients: 21_000,
  callsPerDay: 1100,
}

export interface NamedFilter {
  name: string
  items: string[]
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
  /** Zones that the hours of a number may follow; without names the app uses its own. */
  timeZones: string[]
  timeZoneNames: Record<string, Record<string, string>> | undefined
  /** Minutes to add to the company's time to get UTC. */
  offset: number
  /** An older exchange can do less: its menus, sounds and black list are kept in its web interface. */
  isOld: boolean
  /** What the company pays for. */
  services: string[]
  plan: Plan
  finance: Finance
  /** Days that calls and recordings are kept. */
  daysKept: number
  people: Person[]
  departments: Department[]
  numbers: CompanyNumber[]
  menus: Menus
  sounds: Sound[]
  mostSounds: number
  sims: SimCard[]
  /** Logins and departments that get the company's voice messages and faxes. */
  receivers: { voicemail: string[]; fax: string[] }
  /** What becomes of somebody's session after the own password was changed. */
  newPasswordEnds: 'nothing' | 'session' | 'session without answer'
  crms: Crm[]
  /** What a test wants everybody to be greeted with, and fields that it puts over those of the sign-in. */
  greeting?: GreetingName
  signIn?: Record<string, unknown>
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
  const sounds = makeSounds()
  const numbers = makeNumbers(size.numbers, { departments, people, sounds })
  const clients = makeClients(size.clients, random)
  // The call book keeps lists of its own: people come and go, but what has happened stays.
  const callers = { people: [...people], departments: [...departments], numbers: [...numbers], clients }
  const menus = makeMenus(numbers, { departments, people })
  const sims = partner === 'duskvane' ? makeSims(size.sims, people) : []
  for (const card of sims) if (typeof card.owner !== 'string') addSimNumber({ numbers }, card)
  return {
    partner,
    ...clock,
    timeZones,
    timeZoneNames: undefined,
    isOld: false,
    services: ['push', 'analytics', 'record', 'emotion', 'sms', 'local_gw', 'callback', 'fax', 'queue_position', 'crm'],
    plan: makePlan(partner),
    finance: makeFinance(size.people, clock.offset),
    daysKept: DAYS_KEPT,
    people,
    departments,
    numbers,
    menus,
    sounds,
    mostSounds: MOST_SOUNDS,
    sims,
    receivers: { voicemail: ['admin'], fax: ['admin', 'dep1'] },
    newPasswordEnds: 'session without answer',
    crms: makeCrms(),
    calls: new CallBook({ ...callers, offset: clock.offset, seed, perDay: size.callsPerDay }),
    notes: new Map(),
    namedFilters: new Map([['1', { name: 'Реклама', items: numbers.slice(0, 3).map(({ number }) => number) }]]),
    blackList: makeBlackList(clients),
    pushSubscriptions: new Map(),
    pushDevices: new Map(),
  }
}
