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

/** Newest first. The counts tell how many calls of each type there are from here on, those returned included. */
export function findCalls(company: Company, person: Person, filter: CallFilter, limit: number) {
  const fits = makeTest(company, person, filter)
  const calls: Call[] = []
  const counts = { total: 0, in: 0, out: 0, missed: 0, noanswer: 0 }
  for (const call of company.calls.between(filter.start, filter.end, parseCallId(filter.before))) {
    if (!fits(call)) continue
    counts.total++
    if (call.type !== 'inner') counts[call.type]++
    // An outgoing call that nobody answered is still an outgoing one.
    if (call.type === 'noanswer' && filter.owner !== 'inner') counts.out++
    if (calls.length < limit && hasType(call, filter)) calls.push(call)
  }
  return { calls, counts }
}

export const idOf = ({ day, place }: Call) => `${day}-${place}`
export const uidOf = (call: Call) => `call-${idOf(call)}`

/** Undoes `idOf`. */
export function parseCallId(id: string | undefined) {
  const [day, place] = (id ?? '').split('-').map(Number)
  return day && place !== undefined ? { day, place } : undefined
}

function hasType({ type }: Call, filter: CallFilter) {
  return filter.type === 'all' || filter.type === type || (filter.type === 'out' && type === 'noanswer')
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
