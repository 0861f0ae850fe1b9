/*
 * Checks how `useAnswer` and `useLoad` turn commands into shown data, on a fake session that keeps
 * each question until the test replies. A test signs in before it renders, since both hooks take
 * the session from the store. `questions` holds the commands in the order of asking, so its length
 * tells whether something was asked again, and replying out of order plays a late answer.
 */
import { act, renderHook } from '@testing-library/react-native'
import { forgetAnswers } from '@/core/exchange/answers'
import type { Command } from '@/core/exchange/types'
import { NETWORK_CHANGE } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import { signInToFake, withStore } from './testing/fakeSession'
import { useAnswer } from './useAnswer'
import { useLoad } from './useLoad'

/**
 * The month is part of what makes two commands equal: the same month shares one answer, another
 * month is a new question.
 */
const ofMonth = (month: number): Command<string> => ({ '': 'charges', month })
const open = (month = 1, options = {}) =>
  renderHook(({ month }: { month: number }) => useAnswer(ofMonth(month), options), {
    wrapper: withStore,
    initialProps: { month },
  })

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('equal questions are one, and what is known shows at once while it is asked again', async () => {
  const { questions, newest } = signInToFake()
  const one = open()
  open()
  expect([questions.length, one.result.current.isLoading]).toEqual([1, true])
  await newest().reply({ response: 'first' })

  // 'first' is known by now, so this hook never shows as loading, yet opening it asks a second
  // time. The reply reaches the earlier hook too, because both watch the same key.
  const later = open()
  expect(later.result.current).toMatchObject({ data: 'first', isLoading: false })
  await newest().reply({ response: 'second' })
  expect([one.result.current.data, questions.length]).toEqual(['second', 2])
  // With data known, `isLasting` skips the load on opening, and the count stays at two.
  open(1, { isLasting: true })
  expect(questions).toHaveLength(2)

  act(() => void later.result.current.reload())
  expect(later.result.current).toMatchObject({ data: 'second', isRefreshing: true })
  await newest().reply({ response: 'third' })
  expect(later.result.current).toMatchObject({ data: 'third', isRefreshing: false })
})

test('a changed command is another question', async () => {
  const { questions } = signInToFake()
  const screen = open()
  screen.rerender({ month: 2 })
  // January's reply comes after the switch. It belongs to January's key while the hook reads
  // February's, so it must not show here.
  await questions[0]?.reply({ response: 'January' })
  expect(screen.result.current).toMatchObject({ data: undefined, isLoading: true })
  await questions[1]?.reply({ response: 'February' })
  expect(screen.result.current.data).toBe('February')
})

test('an answer that was on its way while something was saved is dropped', async () => {
  const { ws, questions } = signInToFake()
  const screen = open()
  // Forgetting makes the open hook ask again at once: `questions[0]` is from before the save,
  // `questions[1]` from after it. The older one is answered last and must not overwrite the newer.
  act(() => forgetAnswers(ws, 'charges', 'users'))
  await questions[1]?.reply({ response: 'new' })
  await questions[0]?.reply({ response: 'old' })
  expect(screen.result.current.data).toBe('new')
})

test.each([
  ['timeout', true, 25_000],
  ['offline', false, 5_000],
])('a late answer takes the place of "%s"; a lost connection is made up for', async (reason, hasInternet, ms) => {
  // The device counts as connected in both cases; only `isInternetReachable` decides between
  // giving up after 5 s and waiting the full 25 s. Stepping to `ms - 1` and then by 1 pins the
  // exact moment.
  jest.spyOn(network, 'check').mockResolvedValue({ isConnected: true, isInternetReachable: hasInternet, type: 'wifi' })
  const { questions, newest } = signInToFake()
  const screen = open()
  await act(() => jest.advanceTimersByTimeAsync(ms - 1))
  expect(screen.result.current.isLoading).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(screen.result.current).toMatchObject({ failure: { reason }, isLoading: false })
  await newest().reply({ response: 'late' })
  expect(screen.result.current).toMatchObject({ data: 'late', failure: undefined })

  // Both values are needed, as `useReconnect` acts only on a change from offline to online. It
  // calls back from a timer, which the next line lets run; the second question is that reload,
  // although data is there already.
  for (const isConnected of [false, true]) act(() => void store.dispatch({ type: NETWORK_CHANGE, isConnected }))
  act(() => jest.advanceTimersByTime(0))
  expect(questions).toHaveLength(2)
})

test('several commands load under one limit; only the newest question counts', async () => {
  const { questions } = signInToFake()
  const load = (month: number) =>
    renderHook(
      ({ month }: { month: number }) =>
        useLoad(async ask => {
          // For an overtaken load this `ask` never settles, so the command after it isn't sent.
          await ask<string>({ '': 'tariff' })
          return ask(ofMonth(month))
        }, `${month}`),
      { wrapper: withStore, initialProps: { month } },
    )
  const screen = load(0)
  screen.rerender({ month: 1 })
  // `shift` also removes the question, so the later indexes count from month 1: 0 and 1 are its
  // two commands, 2 and 3 those of month 2.
  await questions.shift()?.reply({ response: '' }) // overtaken: it asks nothing more
  await questions[0]?.reply({ response: '' })
  await questions[1]?.reply({ response: 'January' })
  screen.rerender({ month: 2 })
  expect(screen.result.current).toMatchObject({ data: undefined, isLoading: true })

  // The first command is answered and the second is not: the limit covers the load as a whole, and
  // its end doesn't keep the late reply from counting.
  await questions[2]?.reply({ response: '' })
  act(() => jest.advanceTimersByTime(25_000))
  expect(screen.result.current.failure?.reason).toBe('timeout')
  await questions[3]?.reply({ response: 'February' })
  expect(screen.result.current).toMatchObject({ data: 'February', failure: undefined, isLoading: false })
})
