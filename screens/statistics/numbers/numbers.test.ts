import { readNumbers, sumUp, writeMissed } from './numbers'

const reply = { total: { '1': [10, 3, 7, 2], '2': [12, 1, 4, 1], '3': [10, 0, 5, 0], '4': [] } }
const order = (...way: [boolean, boolean]) => readNumbers(reply, ...way).map(({ number, all }) => [number, all])

test('numbers stand in the order of their calls or of their callers, equal ones as they came', () => {
  expect(order(false, false)).toEqual([
    ['2', 12],
    ['1', 10],
    ['3', 10],
    ['4', 0],
  ])
  expect(order(true, true).map(([number]) => number)).toEqual(['4', '2', '3', '1'])
  expect(sumUp(readNumbers(reply, true, false))).toEqual({ all: 16, missed: 3 })
  expect(readNumbers(undefined, false, false)).toEqual([])
})

test.each([
  [10, 3, '3 (30%)'],
  [8, 1, '1 (13%)'],
  [0, 0, '0 (0%)'],
])('of %s calls %s were missed: %s', (all, missed, text) => expect(writeMissed({ all, missed })).toBe(text))
