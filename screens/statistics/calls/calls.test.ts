import { reply } from '@/core/exchange/types'
import {
  STATISTIC_ATYPE_DAY,
  STATISTIC_ATYPE_MONTH,
  STATISTIC_ATYPE_WEEEK,
  type StatisticAggregation,
} from '@/core/filters/statisticFilters'
import { loadStatisticCalls } from '@/core/requests/statistics'
import { changeLocaleMoment } from '@/core/utils/dates'
import { labelsOf, nameInTable, nameInTooltip } from './periodTexts'
import { readSlots, toDeviceClock } from './slots'

beforeAll(() => changeLocaleMoment('en-US'))

const moscow = -180
const week = { dateFrom: new Date(), dateTo: new Date(), period: 'd' } as const
const read = (response: unknown) => readSlots(loadStatisticCalls(week)[reply](response, () => {}) ?? undefined, moscow)

test('reads the days on the company clock, empty ones too', () => {
  const bounds = ['2027-04-03T21:00:00.000Z', '2027-04-04T20:59:59.999Z']
  const [sunday, unknown] = read({ data: [[5, 3, 2, 8, 1], null], interval: [bounds, bounds] })
  expect(sunday).toEqual({
    incoming: 5,
    outgoing: 3,
    missed: 2,
    start: '2027-04-04T00:00:00.000Z',
    end: '2027-04-04T23:59:59.999Z',
  })
  expect(unknown).toMatchObject({ incoming: 0, outgoing: 0, missed: 0 })
  expect(toDeviceClock(sunday?.end ?? '')).toEqual(new Date(2027, 3, 4, 23, 59, 59, 999))
})

/** What an exchange should not send, and what becomes of it. */
const odd: [string, unknown, number][] = [
  ['no record', undefined, 0],
  ['counts without bounds', { data: [[1, 2, 3]] }, 0],
  ['fewer bounds than counts', { data: [[1], [2]], interval: [['2027-04-04T00:00Z', '2027-04-05T00:00Z']] }, 0],
  ['a row that is no list, without an end', { data: ['x'], interval: [['2027-04-04T00:00Z']] }, 1],
  ['a bound that is no date', { data: [[1]], interval: [['yesterday', null]] }, 1],
]
test.each(odd)('survives %s', (_case, response, count) => {
  const slots = read(response)
  expect(slots).toHaveLength(count)
  for (const atype of [STATISTIC_ATYPE_DAY, STATISTIC_ATYPE_WEEEK, STATISTIC_ATYPE_MONTH] as const) {
    expect(slots.map(slot => nameInTable(slot, atype) + nameInTooltip(slot, atype))).toEqual(slots.map(() => '--'))
    expect(JSON.stringify(labelsOf(slots, atype, false))).not.toContain('Invalid')
  }
})

const slot = (start: string, end: string) => ({ incoming: 1, missed: 0, outgoing: 0, start, end })

test.each<[StatisticAggregation, string, string, string, string]>([
  [STATISTIC_ATYPE_DAY, '2027-04-04', '2027-04-04', 'Sun. 4 Apr 2027', 'Sunday, 04 April 2027'],
  [STATISTIC_ATYPE_WEEEK, '2027-04-29', '2027-05-05', '29 Apr - 5 May', '29 April — 05 May 2027'],
  [STATISTIC_ATYPE_WEEEK, '2027-04-04', '2027-04-10', '4 - 10 Apr', '04 — 10 April 2027'],
  [STATISTIC_ATYPE_MONTH, '2027-04-01', '2027-04-30', 'April 2027', 'April 2027'],
])('%s: %s to %s is "%s"', (atype, start, end, inTable, inTooltip) => {
  expect(nameInTable(slot(start, end), atype).trim()).toBe(inTable)
  expect(nameInTooltip(slot(start, end), atype)).toBe(inTooltip)
})

test('days off are known by their date, wherever the week begins', () => {
  const week = [4, 5, 6, 7, 8, 9, 10].map(day => `2027-04-${String(day).padStart(2, '0')}`)
  const labels = labelsOf(
    week.map(day => slot(day, day)),
    STATISTIC_ATYPE_DAY,
    false,
  )
  expect(labels.filter(({ isDayOff }) => isDayOff).map(({ text }) => text)).toEqual(['Sun', 'Sat'])
})

test('a narrow screen has room for every third month', () => {
  const months = Array.from({ length: 13 }, () => slot('2027-04-01', '2027-04-30'))
  const places = [true, false].map(isSmall => labelsOf(months, STATISTIC_ATYPE_MONTH, isSmall).map(label => label.slot))
  expect(places).toEqual([
    [0, 3, 6, 9, 12],
    [0, 2, 4, 6, 8, 10, 12],
  ])
})
