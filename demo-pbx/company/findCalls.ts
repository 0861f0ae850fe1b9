import type { Call, Side } from './calls'
import type { Company } from './company'
import type { Person } from './people'

export interface CallFilter {
  /** Calls with people outside, one's own of these, or calls between colleagues. */
  owner: 'company' | 'my' | 'inner'
  start: number
  end: number
  type: 'all' | Call['type']
  /** Part of a name or a number. */
  query: string
  /** Kind of answering side that the query names; "" for none. */
  side: Side | string
  via: string[]
  department: string
  onlyEmotional: boolean
  /** Id of the last call that the asker has already. */
  before: string | undefined
}

/** Lets every call with people outside through. */
export const anyCall: CallFilter = {
  owner: 'company',
  start: 0,
  end: Infinity,
  type: 'all',
  query: '',
  side: '',
  via: [],
  department: '',
  onlyEmotional: false,
  before: undefined,
}

/** Newest first. The counts tell how many calls of each type there are from here on, those returned included. */
export function findCalls(company: Company, person: Person, filter: CallFilter, limit: number) {
  const calls: Call[] = []
  const counts = { total: 0, in: 0, out: 0, missed: 0, noanswer: 0 }
  for (const call of visibleCalls(company, person, filter)) {
    counts.total++
    if (call.type !== 'inner') counts[call.type]++
    const direction = directions[call.type]
    if (direction && !call.callee) counts[direction]++
    if (calls.length < limit && [call.type, direction, 'all'].includes(filter.type)) calls.push(call)
  }
  return { calls, counts }
}

/** Newest first, whatever their type: the one rule for lists and statistics. */
export function* visibleCalls(company: Company, person: Person, filter: CallFilter): Generator<Call> {
  const fits = makeTest(company, person, filter)
  for (const call of company.calls.between(filter.start, filter.end, parseCallId(filter.before))) {
    if (fits(call)) yield call
  }
}

/** A missed call is an incoming one as well, and one that nobody answered an outgoing one. */
const directions: Partial<Record<Call['type'], 'in' | 'out'>> = { missed: 'in', noanswer: 'out' }

export const idOf = ({ day, place }: Call) => `${day}-${place}`
export const uidOf = (call: Call) => `call-${idOf(call)}`

/** Undoes `idOf`. */
export function parseCallId(id: string | undefined) {
  const [day, place] = (id ?? '').split('-').map(Number)
  return day && place !== undefined ? { day, place } : undefined
}

function makeTest(company: Company, person: Person, filter: CallFilter) {
  const tests: ((call: Call) => boolean)[] = [call => (call.callee !== undefined) === (filter.owner === 'inner')]
  if (filter.owner === 'my' || person.role === 'r') {
    tests.push(call => call.person === person || call.callee === person)
  }
  if (filter.via.length) tests.push(call => filter.via.includes(call.via.number))
  if (filter.onlyEmotional) tests.push(call => call.emotional)
  if (filter.department) {
    const members = company.departments.find(({ id }) => id === filter.department)?.members ?? []
    tests.push(({ person: from, callee }) => [from, callee].some(one => one && members.includes(one.login)))
  }
  if (filter.query) tests.push(makeSearch(filter))
  return (call: Call) => tests.every(test => test(call))
}

function makeSearch({ query, side }: CallFilter) {
  const words = query.toLowerCase()
  const digits = /^[\d\s()+-]+$/.test(query) ? query.replace(/\D/g, '') : ''
  const international = digits.replace(/^8/, '7')
  return ({ side: answered, person, callee, department, client }: Call) =>
    answered === side ||
    (digits !== '' && (client.includes(digits) || client.startsWith(international))) ||
    [person, callee, department].some(one => one?.name.toLowerCase().includes(words))
}
