import type { Call } from './calls'
import { largeSize, makeCompany } from './company'
import { anyCall, findCalls, visibleCalls } from './findCalls'
import { countByNumber, countByPerson, countBySlot, cutPeriod } from './statistics'

const at = Date.parse
const moscow = -180

test.each<[string, Parameters<typeof cutPeriod>, string[]]>([
  [
    'days, those to come included',
    [at('2027-04-03T21:00Z'), at('2027-04-06T20:59:59.999Z'), 'd', moscow],
    ['2027-04-03T21:00', '2027-04-04T21:00', '2027-04-05T21:00'],
  ],
  [
    'weeks from the asked start on, the last one cut short',
    [at('2027-03-27T21:00Z'), at('2027-04-05T20:59:59.999Z'), 'w', moscow],
    ['2027-03-27T21:00', '2027-04-03T21:00'],
  ],
  [
    "months of the company's clock, the short one too",
    [at('2028-01-31T21:00Z'), at('2028-04-10T20:59:59.999Z'), 'm', moscow],
    ['2028-01-31T21:00', '2028-02-29T21:00', '2028-03-31T21:00'],
  ],
  [
    'months that begin on a day that some lack',
    [at('2027-01-31T05:00Z'), at('2027-04-30T04:59:59.999Z'), 'm', 300],
    ['2027-01-31T05:00', '2027-02-28T05:00', '2027-03-31T05:00'],
  ],
])('cuts a period into %s', (_case, period, starts) => {
  const slots = cutPeriod(...period)
  expect(slots.map(([start]) => new Date(start).toISOString().slice(0, 16))).toEqual(starts)
  const ends = [...slots.slice(1).map(([start]) => start - 1), period[1]]
  expect(slots.map(([, end]) => end)).toEqual(ends)
})

const company = makeCompany()
const anna = company.people[0] as Call['person']
const number = company.numbers[0] as Call['via']
const call = (fields: Partial<Call>) =>
  ({ type: 'in', side: 'acc', person: anna, via: number, seconds: 0, ...fields }) as Call

test('a missed call is an incoming one, an unanswered one an outgoing one; an empty slot stays empty', () => {
  const newestFirst = [
    call({ start: 20, type: 'noanswer' }),
    call({ start: 20, type: 'out' }),
    call({ start: 9, type: 'missed' }),
    call({ start: 0, type: 'in' }),
  ]
  const slots = [0, 10, 20, 30].map((start): [number, number] => [start, start + 9])
  expect(countBySlot(newestFirst, slots)).toEqual([[2, 0, 1, 2, 0], null, [0, 2, 0, 2, 1], null])
})

test('counts by employee what was answered, by direction and length, and what was tried in vain', () => {
  const { data, people } = countByPerson([
    call({ seconds: 59 }),
    call({ seconds: 60 }),
    call({ type: 'out', seconds: 10 }),
    call({ type: 'out', seconds: 100 }),
    call({ type: 'out', seconds: 200 }),
    call({ type: 'noanswer' }),
    call({ type: 'missed' }),
    call({ side: 'fax', seconds: 30 }),
  ])
  expect(data).toEqual({
    admin: [2, 3, 1, 1, 1, 2, 1, 119, 310, 59, 60, 10, 300],
    '@other': [1, 0, 1, 0, 0, 0, 0, 30, 0, 30, 0, 0, 0],
  })
  expect(people).toEqual([anna])
})

test('counts by number each caller once', () => {
  const clients = [
    ['7900', 'in'],
    ['7900', 'missed'],
    ['7900', 'missed'],
    ['7901', 'in'],
    ['7902', 'out'],
  ] as const
  const total = countByNumber(clients.map(([client, type]) => call({ client, type })))
  expect(total).toEqual({ [number.number]: [4, 2, 2, 1] })
})

describe('the large company', () => {
  const large = makeCompany('pomira', largeSize)
  const [admin] = large.people as [Call['person']]
  const now = Date.now()
  const sum = (rows: (number[] | null)[], column: number) => rows.reduce((all, row) => all + (row?.[column] ?? 0), 0)

  test.each<['d' | 'w' | 'm', number]>([
    ['d', 14],
    ['w', 90],
    ['m', 365],
  ])('tells the same by "%s", by employee, by number and in its history', (period, days) => {
    const filter = { ...anyCall, start: now - days * 86_400_000 + 12_345, end: now }
    const calls = () => visibleCalls(large, admin, filter)
    const { counts } = findCalls(large, admin, filter, 0)
    expect(counts.total).toBeGreaterThan(days * 100)

    const slots = countBySlot(calls(), cutPeriod(filter.start, filter.end, period, large.offset))
    const people = Object.values(countByPerson(calls()).data)
    const numbers = Object.values(countByNumber(calls()))
    expect([0, 1, 2, 3, 4].map(column => sum(slots, column))).toEqual([
      counts.in,
      counts.out,
      counts.missed,
      counts.total,
      counts.noanswer,
    ])
    expect([0, 1, 6].map(column => sum(people, column))).toEqual([
      counts.in - counts.missed,
      counts.out - counts.noanswer,
      counts.noanswer,
    ])
    expect([0, 1].map(column => sum(numbers, column))).toEqual([counts.in, counts.missed])
  })
})
