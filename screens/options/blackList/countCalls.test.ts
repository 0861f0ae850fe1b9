import { countCalls, countOne } from './countCalls'

const numbers = [
  { n: '79123456789', week: 1, year: 10 },
  { n: '79123450000', week: 2, year: 20 },
  { n: '84951234567', week: 4, year: 40 },
]

test.each([
  ['79123456789', { week: 1, year: 10 }],
  ['7912345*', { week: 3, year: 30 }],
  ['1234567', { week: 5, year: 50 }], // anywhere in the number
  ['70000000000', { week: 0, year: 0 }],
])('the calls of "%s"', async (entry, calls) => {
  expect((await countCalls({ [entry]: '' }, numbers)).get(entry.replace('*', ''))).toEqual(calls)
  expect(countOne(entry, numbers)).toEqual(calls)
})
