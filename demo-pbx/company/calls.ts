import type { Department } from './departments'
import type { CompanyNumber } from './numbers'
import type { Person } from './people'
import { Random } from './random'

/** What answered: a person, a department, an outside number, or one of the exchange's own voices. */
export type Side = 'acc' | 'group' | 'tn' | 'onduty' | 'ivr' | 'am' | 'offtime' | 'hello' | 'fax'
export type CallType = 'in' | 'out' | 'missed' | 'noanswer' | 'inner'

export interface Call {
  /** Day and place in it; later calls have greater places. */
  day: number
  place: number
  start: number
  type: CallType
  side: Side
  person: Person
  department: Department | undefined
  /** Digits of the outside number, "" when the caller hides it. */
  client: string
  /** Who was called inside the company. */
  callee: Person | undefined
  /** The company's number that the call went through. */
  via: CompanyNumber
  seconds: number
  waited: number
  emotional: boolean
  grade: number | undefined
  source: number | undefined
}

/** Who and what the calls of a company are made of. */
export interface Callers {
  people: readonly Person[]
  departments: readonly Department[]
  numbers: readonly CompanyNumber[]
  /** Numbers of people outside. */
  clients: readonly string[]
  /** Minutes to add to the company's time to get UTC. */
  offset: number
  seed: number
  perDay: number
}

const DAY = 86_400_000
export const DAYS_KEPT = 365

/** Every call of a company. A day's calls are made when somebody first looks at that day. */
export class CallBook {
  private readonly days = new Map<number, Call[]>()
  private readonly openedAt = Date.now()
  /** Tests leave out calls here: all of them, today's, or all but the missed ones. */
  keeps: (call: Call) => boolean = () => true

  constructor(private readonly callers: Callers) {}

  /** Newest first; with a cursor only what came before that call. */
  *between(start: number, end: number, before?: { day: number; place: number }): Generator<Call> {
    const now = Date.now()
    const lastDay = Math.min(this.dayOf(Math.min(end, now)), before?.day ?? Infinity)
    const firstDay = Math.max(this.dayOf(start), this.dayOf(now) - DAYS_KEPT)
    for (let day = lastDay; day >= firstDay; day--) {
      const calls = this.callsOf(day)
      const newest = before?.day === day ? before.place : calls.length
      for (let place = newest - 1; place >= 0; place--) {
        const call = calls[place]
        if (call && call.start >= start && call.start <= end && call.start <= now && this.keeps(call)) yield call
      }
    }
  }

  find(day: number, place: number) {
    return this.callsOf(day)[place]
  }

  /** Days are counted in the company's own time. */
  private dayOf(time: number) {
    return Math.floor((time - this.callers.offset * 60_000) / DAY)
  }

  private callsOf(day: number): Call[] {
    const known = this.days.get(day)
    if (known) return known
    const made = this.makeDay(day)
    this.days.set(day, made)
    return made
  }

  private makeDay(day: number): Call[] {
    const random = new Random(day * 7919 + this.callers.seed)
    const weekend = (day + 4) % 7 === 0 || (day + 4) % 7 === 6
    const count = Math.ceil(this.callers.perDay * (weekend ? 0.2 : 1) * (0.8 + random.next() * 0.4))
    const midnight = day * DAY + this.callers.offset * 60_000
    // On the day that the book is opened all calls are over already, so that there is something to see at any hour.
    const length = midnight < this.openedAt ? Math.min(DAY, this.openedAt - midnight) : DAY
    const hours = Array.from({ length: count }, () => workingHour(random)).sort((a, b) => a - b)
    return hours.map((part, place) => this.makeCall(random, day, place, midnight + wholeSeconds(part * length)))
  }

  private makeCall(random: Random, day: number, place: number, start: number): Call {
    const { people, departments, clients, numbers } = this.callers
    const type = typesByFrequency[(place * STRIDE + day) % typesByFrequency.length] ?? 'in'
    const person = random.pick(people)
    const callee = type === 'inner' ? pickOther(random, people, person) : undefined
    const side = sideOf(type, random)
    const answered = type === 'in' || type === 'out' || (type === 'inner' && random.chance(0.8))
    return {
      day,
      place,
      start,
      type: type === 'inner' && !answered ? 'noanswer' : type,
      side,
      person,
      callee,
      department: side === 'group' ? random.pick(departments) : undefined,
      client: callee || (isFromOutside(type) && random.chance(0.03)) ? '' : random.pick(clients),
      via: random.pick(numbers),
      seconds: answered ? Math.ceil(random.next() ** 3 * 900) + 3 : 0,
      waited: random.between(1, 40),
      emotional: answered && random.chance(0.05),
      grade: type === 'in' && random.chance(0.2) ? random.between(1, 5) : undefined,
      source: type === 'in' && random.chance(0.05) ? random.between(1, 5) : undefined,
    }
  }
}

/** Takes turns among the types, so that even a quiet Sunday has calls of each. */
const STRIDE = 7
const typesByFrequency: CallType[] = ['in', 'in', 'in', 'out', 'out', 'out', 'missed', 'noanswer', 'inner', 'inner']

const isFromOutside = (type: CallType) => type === 'in' || type === 'missed'

function sideOf(type: CallType, random: Random): Side {
  if (type === 'missed') return random.pick(['acc', 'group', 'group', 'ivr', 'offtime', 'am', 'hello'])
  return type === 'in' && random.chance(0.15) ? random.pick(['group', 'tn', 'onduty', 'fax']) : 'acc'
}

/** Most people call between nine and six. */
function workingHour(random: Random) {
  return random.chance(0.9) ? 0.375 + random.next() * 0.375 : random.next()
}

function pickOther<T>(random: Random, list: readonly T[], one: T) {
  const other = random.pick(list)
  return other === one ? list[(list.indexOf(one) + 1) % list.length] : other
}

const wholeSeconds = (time: number) => time - (time % 1000)
