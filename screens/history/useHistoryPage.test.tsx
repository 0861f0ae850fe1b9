import { act, renderHook } from '@testing-library/react-native'
import type { ServerReply } from '@/core/exchange/types'
import { signInToFake, withStore, type Question } from '@/core/loading/testing/fakeSession'
import type { CallRecord, HistoryPage } from '@/core/requests/history'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { HISTORY_TYPE_EXTERNAL } from '@/core/store/actionTypes'
import { crashReports } from '@/platform/crashReports'
import type { PopupProps } from '@/ui/popups/types'
import { changePageFilter } from './pageFilter'
import { useHistoryPage } from './useHistoryPage'

let navigator: ReturnType<typeof connectFakeNavigator<PopupProps>>
let questions: Question[]
let newest: () => Question

beforeEach(() => {
  navigator = connectFakeNavigator({ currentScene: 'history' })
  ;({ questions, newest } = signInToFake())
})

const openPage = () => renderHook(() => useHistoryPage(HISTORY_TYPE_EXTERNAL), { wrapper: withStore }).result

const call = (id: number, s: string): CallRecord => ({ id, uid: `call-${id}`, s, t: 'in', tn: `7900000000${id}` })
const page = (total: number, ...calls: CallRecord[]): { response: HistoryPage } => ({
  response: { Calls: calls.map(one => [one.s.slice(0, 10), [one]]), Counts: { total } },
})

const last = call(1, '2026-03-16T20:30:00.000Z')
const firstPage = page(30, call(3, '2026-03-17T09:00:00.000Z'), call(2, '2026-03-16T21:30:00.000Z'), last)
const rowsOf = ({ list }: ReturnType<typeof useHistoryPage>) =>
  list.rows.map(row => ('uid' in row ? row.id : 'day' in row ? row.day : '—'))

/** Saved with the filter; only the name of the period counts. */
const longAgo = { dateFrom: new Date(2020, 0, 1), dateTo: new Date(2020, 0, 2) }

test('calls stand under the days of the domain, and the list ends where the exchange only repeats itself', async () => {
  const result = openPage()
  await newest().reply(firstPage)
  const days = ['2026-03-17', 3, 2, '—', '2026-03-16', 1]
  expect(rowsOf(result.current)).toEqual(days)

  act(() => void result.current.loadMore())
  act(() => void result.current.loadMore())
  expect(questions).toHaveLength(2)
  expect(newest().command).toMatchObject({ '': 'gethistory', last_call_id: 1 })
  expect(result.current.isLoadingMore).toBe(true)
  await newest().reply(page(30, { ...last, id: 99 }))
  expect([rowsOf(result.current), result.current.list.isComplete]).toEqual([days, true])
  expect(await result.current.loadMore()).toBe(result.current.list.rows)
  expect([questions.length, result.current.isLoadingMore]).toEqual([2, false])
})

test('the list goes on where the next calls have failed, also when a refresh fails after them', async () => {
  const result = openPage()
  await newest().reply(firstPage)
  act(() => void result.current.loadMore())
  await newest().reply({ noAnswer: 'lost' })
  act(() => result.current.refresh())
  await newest().reply({ noAnswer: 'lost' })
  expect(result.current).toMatchObject({ hasFailed: true, isRefreshing: false })

  act(() => void result.current.loadMore())
  expect(newest().command).toMatchObject({ last_call_id: 1 })
  await newest().reply(page(1, call(0, '2026-03-16T19:00:00.000Z')))
  expect(rowsOf(result.current)).toContain(0)
  expect(result.current).toMatchObject({ hasFailed: false, isRefreshing: false })
})

test('an answer to what the user no longer asks changes nothing', async () => {
  const result = openPage()
  await newest().reply(firstPage)
  act(() => void result.current.loadMore())
  const overtaken = [newest()]
  for (const htype of ['missed', 'in'] as const) {
    act(() => changePageFilter(HISTORY_TYPE_EXTERNAL, { htype }))
    overtaken.push(newest())
  }
  expect(result.current.list.template).toBe('loading')

  await overtaken.pop()?.reply(page(1, call(7, '2026-03-17T08:00:00.000Z')))
  for (const question of overtaken) await question.reply(page(1, call(8, '2026-03-17T08:00:00.000Z')))
  expect(rowsOf(result.current)).toEqual(['2026-03-17', 7])
})

test('a new day asks for its own calls; when that fails the old ones stay, and the alert tries again', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 16, 12), doNotFake: ['queueMicrotask'] })
  const result = openPage()
  act(() => changePageFilter(HISTORY_TYPE_EXTERNAL, { htime: { period: 'today', ...longAgo } }))
  await newest().reply(firstPage)

  act(() => jest.advanceTimersByTime(24 * 3_600_000))
  expect(newest().command).toMatchObject({ start: '2026-03-16T21:00:00.000Z', last_call_id: undefined })
  await newest().reply({ noAnswer: 'offline' })
  expect(rowsOf(result.current)).toContain(3)
  expect(result.current.isRefreshing).toBe(false)

  await act(async () => navigator.newest()?.secondAction?.method?.())
  await newest().reply(page(1, call(9, '2026-03-17T08:00:00.000Z')))
  expect(rowsOf(result.current)).toEqual(['2026-03-17', 9])
  jest.useRealTimers()
})

test.each<[string, ServerReply, string, string | undefined]>([
  ['offline', { noAnswer: 'offline' }, 'no_network', undefined],
  ['refused', { error: { error: 'BUSY', user: 'anna' } }, 'no_server', '@@@ HISTORY error = "BUSY"'],
  ['without calls', { response: {} }, 'no_server', '@@@ ANSWER error = "gethistory: Calls"'],
])('a first answer that is %s is no empty result, and can be had again', async (_case, reply, template, crash) => {
  const recordError = jest.spyOn(crashReports, 'recordError')
  const log = jest.spyOn(crashReports, 'log')
  const result = openPage()
  await newest().reply(reply)
  expect(result.current.list.template).toBe(template)
  expect(recordError.mock.lastCall?.[0].message).toBe(crash)

  act(() => result.current.reload())
  expect(result.current.list.template).toBe('loading')
  await newest().reply({ response: { Calls: {} } }) // how some write an empty list
  expect(newest().command['']).toBe('historyexists')
  await newest().reply({ response: { exists: false } })
  expect(result.current.list.template).toBe('no_data')
  expect(log).toHaveBeenLastCalledWith('@@@ HISTORY History does not exists')
})
