import AsyncStorage from '@react-native-async-storage/async-storage'
import type { CallRecord, HistoryRequestParams } from '@/core/requests/history'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { getFavorites, isFavorite, refreshFavorite, toggleFavorite } from './favorites'

const open = jest.fn()

const call = (uid: string, fields: Partial<CallRecord> = {}): CallRecord => ({
  id: uid,
  uid,
  s: '2026-12-17T10:00:00.000Z',
  t: 'in',
  ...fields,
})

/** The bounds are wall-clock times that go to the exchange as UTC. */
const day: HistoryRequestParams = {
  start: new Date(2026, 11, 17),
  end: new Date(2026, 11, 17, 23, 59, 59, 999),
  CallType: 'all',
}

const findIds = async (filter: Partial<HistoryRequestParams> = {}) =>
  (await getFavorites('', { ...day, ...filter })).map(({ uid }) => uid)

beforeEach(async () => {
  await AsyncStorage.clear()
  connectFakeNavigator({ open })
})

test('quick marks don’t undo each other, and a double tap leaves a call as it was', async () => {
  await Promise.all([call('a'), call('b'), call('c'), call('b')].map(toggleFavorite))
  await refreshFavorite(call('b', { nt: 'a note marks nothing' }))
  expect((await findIds()).sort()).toEqual(['a', 'c'])
  expect([isFavorite('a'), isFavorite('b')]).toEqual([true, false])
})

test('a mark that can’t be saved isn’t shown, and the user is told', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('Disk full'))
  await toggleFavorite(call('full'))
  expect(isFavorite('full')).toBe(false)
  expect(open).toHaveBeenCalledWith('popupShare', expect.anything())

  await toggleFavorite(call('full'))
  expect(isFavorite('full')).toBe(true)
})

test.each<[string, Partial<HistoryRequestParams>, string[]]>([
  ['the whole day, newest first', {}, ['last', 'missed', 'anna', 'first']],
  ['incoming calls, missed ones too', { CallType: 'in' }, ['missed', 'anna']],
  ['outgoing calls, unanswered ones too', { CallType: 'out' }, ['last', 'first']],
  ['calls through a number', { via: ['7499', '7495'] }, ['first']],
  ['emotional calls', { emotionality: true }, ['anna']],
  ['a name in any case', { search: { query: 'АННА' } }, ['anna']],
  ['a part of a number', { search: { query: '9001' } }, ['last', 'missed']],
  ['the beginning of a number, typed with 8', { search: { query: '89001' } }, ['last', 'missed']],
  ['one number', { search: { phone: '79001' } }, ['missed']],
])('favourites for %s', async (_case, filter, expected) => {
  const marked = [
    call('first', { s: '2026-12-17T00:00:00.000Z', t: 'out', via: '7495' }),
    call('anna', { n: 'Анна Ковалёва', emotion: 1 }),
    call('missed', { s: '2026-12-17T11:00:00.000Z', t: 'missed', tn: '79001' }),
    call('last', { s: '2026-12-17T23:59:59.900Z', t: 'noanswer', tn: '79001234567' }),
    call('next day', { s: '2026-12-18T00:00:00.000Z' }),
  ]
  await Promise.all(marked.map(toggleFavorite))
  expect(await findIds(filter)).toEqual(expected)
})
