import { WORKING_TIME } from '@/core/config/constants'
import {
  STATISTIC_EMPLOYEE_DIRECTION_ALL as ALL,
  STATISTIC_EMPLOYEE_DIRECTION_INCOMING as IN,
  STATISTIC_EMPLOYEE_DIRECTION_OUTGOING as OUT,
  STATISTIC_EMPLOYEE_DURATION as TIME,
  STATISTIC_EMPLOYEE_QUANTITY as CALLS,
} from '@/core/filters/statisticFilters'
import { findAverages, findFailedShare, findShares } from './cardFigures'
import { rankEmployees, readEmployees, summarize } from './employees'

const reply = {
  data: {
    '@other': [90, 90, 0, 0, 0, 0, 0, 9000],
    boris: [0, 5, 0, 0, 2, 3, 4, 0, 500, 0, 0, 60, 440],
    'anna@company.example': [10, 0, 4, 6, 0, 0, 0, 300, 0, 100, 200],
    clara: [0, 0],
    dora: [],
    emil: [5, 0, 5, 0, 0, 0, 0, 50, 0, 50],
  },
  n: { anna: 'Anna', boris: 'Boris' },
  l: { anna: 'Manager' },
}
const employees = readEmployees(reply, 'Others')
const rank = (...filter: [typeof ALL | typeof IN | typeof OUT, typeof CALLS | typeof TIME]) =>
  rankEmployees(employees, ...filter).map(({ employee, value }) => `${employee.name} ${value}`)

test('names employees by their login, whatever else stands beside it, and what each count means', () => {
  expect(employees.map(({ name, post }) => [name, post])).toEqual([
    ['Others', 'Others'],
    ['Boris', ''],
    ['Anna', 'Manager'],
    ['clara', ''],
    ['dora', ''],
    ['emil', ''],
  ])
  expect(employees[1]?.outgoing).toEqual({
    calls: 5,
    short: 2,
    long: 3,
    seconds: 500,
    shortSeconds: 60,
    longSeconds: 440,
  })
})

test('the busiest come first, equals as the exchange has them, the others last', () => {
  expect(rank(ALL, CALLS)).toEqual(['Anna 10', 'Boris 5', 'emil 5', 'clara 0', 'dora 0', 'Others 180'])
  expect(rank(OUT, TIME)).toEqual(['Boris 500', 'Anna 0', 'clara 0', 'dora 0', 'emil 0', 'Others 0'])
})

test('the average is that of the employees who have any', () => {
  expect(summarize(rankEmployees(employees, IN, CALLS))).toEqual({ total: 15, average: 8 })
  const others = readEmployees({ data: { '@other': [3] } }, 'Others')
  expect(summarize(rankEmployees(others, ALL, CALLS))).toEqual({ total: 0, average: undefined })
})

test.each([
  [3, 1, [75, 25]],
  [1, 2, [33, 67]],
  [1, 7, [13, 87]],
  [0, 0, [0, 0]],
])('%s and %s have the shares %j', (one, other, shares) => expect(findShares(one, other)).toEqual(shares))

test('the share of failed attempts is rounded down', () => {
  expect([findFailedShare(2, 1), findFailedShare(0, 0)]).toEqual([66, 0])
})

const { EIGHT_HOURS_FIVE_DAY: PART, TWENTY_FOUR_HOURS_SEVEN_DAY: FULL } = WORKING_TIME
const week = { all: 7, working: 5, weekends: 2 }
const saturday = { all: 1, working: 0, weekends: 1 }

test.each([
  [{ calls: 3, seconds: 0 }, CALLS, week, FULL, ['<1', '<1', '00:00']],
  [{ calls: 10, seconds: 125 }, CALLS, week, FULL, ['1', '<1', '00:13']],
  [{ calls: 1234, seconds: 0 }, CALLS, saturday, FULL, ['1 234', '51', '00:00']],
  [{ calls: 2, seconds: 125 }, CALLS, saturday, PART, ['0', '0', '01:03']],
  [{ calls: 2, seconds: 36_000 }, TIME, week, PART, ['2:00:00', '15:00', '5:00:00']],
  [{ calls: 0, seconds: 0 }, TIME, saturday, PART, ['00:00', '00:00', '00:00']],
] as const)('%j by %s in %j, %s: %j a day, an hour, a call', (talks, measure, days, workingTime, figures) => {
  const { perDay, perHour, duration } = findAverages(talks, measure, days, workingTime)
  expect([perDay, perHour, duration]).toEqual(figures)
})
