import { endOfDay } from '@/core/utils/dates'
import { getWeeks, listMonths, pickDay, pickMonth, startWith } from './pickDays'

const day = (month: number, date: number) => new Date(2026, month - 1, date)
const days = (from: Date, to: Date) => ({ from, to: endOfDay(to) })

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 7, 20, 15, 30) }))

test.each([
  ['an earlier day', days(day(8, 10), day(8, 10)), day(8, 3), days(day(8, 3), day(8, 10))],
  ['a later day', days(day(8, 10), day(8, 10)), day(8, 12), days(day(8, 10), day(8, 12))],
  ['the same day', days(day(8, 10), day(8, 10)), day(8, 10), days(day(8, 10), day(8, 10))],
  ['any day after a range', days(day(8, 1), day(8, 10)), day(8, 5), days(day(8, 5), day(8, 5))],
])('picks %s', (_case, before, picked, after) => expect(pickDay(before, picked)).toEqual(after))

test('nothing picked reaches beyond today', () => {
  expect(pickMonth(day(8, 1))).toEqual(days(day(8, 1), day(8, 20)))
  expect(pickMonth(day(2, 1))).toEqual(days(day(2, 1), day(2, 28)))
  expect(startWith('', day(9, 3))).toEqual(days(day(8, 20), day(8, 20)))
})

test.each([
  [undefined, 13, day(8, 1)],
  [729, 13, day(8, 1)],
  [730, 25, day(8, 1)],
  [5_000, 25, day(8, 1)],
])('calls kept for %p days: %p months up to this one', (kept, count, last) => {
  const months = listMonths(kept)
  expect(months).toHaveLength(count)
  expect(months.at(-1)).toEqual(last)
  expect(months[0]?.getMonth()).toBe(7)
})

test('weeks begin on Monday', () => {
  const weeks = getWeeks(day(3, 1)) // a Sunday, in a month of 31 days
  expect(weeks.map(week => week.map(date => date?.getDate() ?? 0))).toEqual([
    [0, 0, 0, 0, 0, 0, 1],
    [2, 3, 4, 5, 6, 7, 8],
    [9, 10, 11, 12, 13, 14, 15],
    [16, 17, 18, 19, 20, 21, 22],
    [23, 24, 25, 26, 27, 28, 29],
    [30, 31, 0, 0, 0, 0, 0],
  ])
})
