/*
 * Pins the clock to one Wednesday afternoon and checks which first and last moments each period
 * gives, for the history and for the calls chart. Further cases move the company into another day
 * and cover periods without a range.
 */
import { changeLocaleMoment, followCompanyClock } from '@/core/utils/dates'
import { getFromToDate, getFromToDateInterval, getHistoryFromToDate } from './periods'

/**
 * Without a zone in the text the time is local, so the expected bounds hold wherever the tests
 * run.
 */
const day = (text: string) => new Date(`${text}T00:00:00`)
const end = (text: string) => new Date(`${text}T23:59:59.999`)

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-03-31T15:00:00') })
  changeLocaleMoment('ru-RU')
})

test.each([
  ['today', '2027-03-31', '2027-03-31'],
  ['yesterday', '2027-03-30', '2027-03-30'],
  ['this_week', '2027-03-29', '2027-03-31'],
  ['last_week', '2027-03-22', '2027-03-28'],
  ['this_month', '2027-03-01', '2027-03-31'],
  ['last_month', '2027-02-01', '2027-02-28'],
  ['year', '2026-03-01', '2027-03-31'],
] as const)('the history of "%s"', (period, from, to) => {
  expect(getHistoryFromToDate(period)).toEqual({ dateFrom: day(from), dateTo: end(to) })
})

// A month back from 31 March is cut to 28 February. Three months back is Thursday 31 December, and
// the weekly chart widens that to Monday the 28th.
test.each([
  ['DAY', 'THISWEEK', '2027-03-29', '2027-04-04'],
  ['DAY', 'LASTWEEK', '2027-03-22', '2027-03-28'],
  ['DAY', 'MONTH', '2027-02-28', '2027-03-31'],
  ['WEEEK', '3MONTH', '2026-12-28', '2027-04-04'],
  ['MONTH', 'YEAR', '2026-03-01', '2027-03-31'],
] as const)('the calls chart by %s over %s', (atype, interval, from, to) => {
  const range = getFromToDate({ atype: `STATISTIC_ATYPE_${atype}`, interval: `STATISTIC_INTERVAL_${interval}` })
  expect(range).toEqual({ dateFrom: day(from), dateTo: end(to) })
})

test('who is far away sees the days of the company', () => {
  const hoursAhead = 10
  // The offset counts minutes behind UTC, so subtracting 600 puts the company ahead: 15:00 on 31
  // March becomes 01:00 on 1 April.
  followCompanyClock(new Date().getTimezoneOffset() - hoursAhead * 60)
  expect(getHistoryFromToDate('this_week')).toEqual({ dateFrom: day('2027-03-29'), dateTo: end('2027-04-01') })
  expect(getHistoryFromToDate('today')).toEqual({ dateFrom: day('2027-04-01'), dateTo: end('2027-04-01') })
  // Back to the device's clock, which the next test compares with.
  followCompanyClock(undefined)
})

test('some periods have no range of their own', () => {
  expect(getHistoryFromToDate('custom')).toBeUndefined()
  expect(getFromToDate({ atype: 'STATISTIC_ATYPE_MONTH', interval: 'STATISTIC_INTERVAL_THISWEEK' })).toBeUndefined()
  expect(getFromToDateInterval('custom')).toEqual({ dateFrom: day('2027-03-29'), dateTo: new Date() })
})
