/*
 * Runs findCalls over a generated company and compares its results with the unfiltered list, which
 * serves as the measure for pages, filters and counts. All tests share one company and only read
 * from it. Unless told otherwise, the first person asks about the last seven days.
 */
import type { Call } from './calls'
import { makeCompany } from './company'
import { anyCall, findCalls, idOf, type CallFilter } from './findCalls'

const WEEK = 7 * 86_400_000
const company = makeCompany()
/**
 * The limited user is taken by position, so this depends on the order in which makeCompany creates
 * its people.
 */
const [admin, , , limited] = company.people

function find(filter: Partial<CallFilter>, limit = Infinity, person = admin) {
  if (!person) throw new Error('nobody asks')
  // The filter comes last so that a test can replace the week's bounds, too.
  return findCalls(company, person, { ...anyCall, start: Date.now() - WEEK, end: Date.now(), ...filter }, limit)
}

test('pages follow each other without a gap, and the counts tell when the last one has come', () => {
  const whole = find({})
  const pages: Call[] = []
  // The total counts only what lies beyond the cursor, so it shrinks by a page each time: 45 calls
  // would give 45, 25 and 5.
  for (let left = whole.counts.total; left > 0; left -= 20) {
    const last = pages.at(-1)
    // The first page has no last call and therefore no cursor.
    const page = find({ before: last && idOf(last) }, 20)
    expect(page.counts.total).toBe(left)
    pages.push(...page.calls)
  }
  expect(pages).toEqual(whole.calls)
  // More than 40 calls make at least three pages, so a middle page is tested as well.
  expect(whole.calls.length).toBeGreaterThan(40)
})

test.each<[string, Partial<CallFilter>, (call: Call) => boolean]>([
  ['missed calls', { type: 'missed' }, ({ type }) => type === 'missed'],
  ['incoming calls, answered or not', { type: 'in' }, ({ type }) => type === 'in' || type === 'missed'],
  ['outgoing calls, answered or not', { type: 'out' }, ({ type }) => type === 'out' || type === 'noanswer'],
  ['part of a name', { query: 'keller' }, ({ person }) => person.name === 'Martin Keller'],
  ['part of a number', { query: '7900 00' }, ({ client }) => client.includes('790000')],
  ['a kind of answer', { query: 'menu', side: 'ivr' }, ({ side }) => side === 'ivr'],
  ['a company number', { via: ['74990000101'] }, ({ via }) => via.number === '74990000101'],
])('finds %s', (_case, filter, isRight) => {
  const { calls, counts } = find(filter)
  // Without this a filter that finds nothing could pass against an equally empty expectation.
  expect(calls.length).toBeGreaterThan(0)
  // Filtering the whole list by hand checks the order along with the choice.
  expect(calls).toEqual(find({}).calls.filter(isRight))
  // The app knows by this count when the last page has come.
  const type = filter.type === 'in' || filter.type === 'out' || filter.type === 'missed' ? filter.type : 'total'
  // Missed calls belong to the incoming count as well, and filters without a count of their own
  // are measured by the total.
  expect(counts[type]).toBe(calls.length)
})

test('shows a limited user nothing but the own calls', () => {
  // Start 0 reaches back over everything that is kept, as one person may have few calls in a week.
  const { calls } = find({ start: 0 }, Infinity, limited)
  expect(calls.length).toBeGreaterThan(0)
  expect(calls.every(({ person }) => person === limited)).toBe(true)
})
