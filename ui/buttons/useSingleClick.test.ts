import { createSingleClick } from './useSingleClick'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each<[string, number[], number | undefined, number[]]>([
  ['a double tap runs once', [0, 200], 1_000, [350]],
  ['a tap within the wait is dropped, not kept for later', [0, 999], 1_000, [350]],
  ['a tap after the wait runs again', [0, 1_100], 1_000, [350, 1_450]],
  ['no wait is shorter than half a second', [0, 400], 0, [350]],
])('%s', (_case, taps, wait, expected) => {
  const { singleClick } = createSingleClick()
  const start = Date.now()
  const runs: number[] = []

  for (const tap of taps) setTimeout(() => singleClick(() => runs.push(Date.now() - start), wait), tap)
  jest.advanceTimersByTime(5_000)

  expect(runs).toEqual(expected)
})
