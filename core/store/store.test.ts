/*
 * Runs the real store through simulated restarts. A test dispatches actions, moves the fake clock
 * so that the changes are written, then loads the store afresh over the same storage and looks at
 * the restored state. Writes must settle before the next start, or it would read old entries.
 * AsyncStorage is emptied before each test, so its entries do not leak into the next one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import 'expo-secure-store' // loaded here, both memories outlive the app's restarts below
import { HISTORY_TIME_CUSTOM, HISTORY_TIME_TODAY } from '@/core/filters/historyFilters'
import type { StoreAction } from './actionRecords'
import * as types from './actionTypes'

/** Starts the app anew: its memory is gone, what it saved is still there. */
async function start() {
  let fresh: typeof import('./store') | undefined
  // Running the module again is what makes a new store. Only its type is imported outside, since a
  // plain import would keep one copy for all starts.
  jest.isolateModules(() => {
    fresh = jest.requireActual('./store')
  })
  if (!fresh) throw new Error('No store')
  // Until this resolves the state can still hold the defaults.
  await fresh.persistor.restored
  return fresh.store
}

/** Lets the store write all that has changed. */
const settle = () => jest.advanceTimersByTimeAsync(10)

async function restartAfter(...actions: StoreAction[]) {
  const before = await start()
  actions.forEach(before.dispatch)
  await settle()
  return (await start()).getState()
}

/**
 * A day long past, so a period worked out anew after a restart can not equal it by chance.
 */
const range = { dateFrom: new Date(2020, 0, 1), dateTo: new Date(2020, 0, 1, 23, 59) }
const filter = { type: types.HISTORY_SET_FILTER, htype: 'in', emotion: false, onlyFavorite: false } as const
const signIn: StoreAction = { type: types.AUTH, account: 'anna@company.example', password: 'S3cret!', url: 'wss://x' }

jest.useFakeTimers()
beforeEach(() => AsyncStorage.clear())

test('a restart brings back the account and the settings, and the password lies nowhere in the clear', async () => {
  const state = await restartAfter(signIn, { type: types.SETTINGS_SET_THEME_MODE, themeMode: 'dark' })

  expect(state.auth).toMatchObject({ account: 'anna@company.example', password: 'S3cret!', noSSO: true })
  expect(state.settings.themeMode).toBe('dark')
  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())
  // All entries are searched, whatever their keys; the check above has shown that the password
  // still comes back.
  expect(JSON.stringify(entries)).not.toContain('S3cret!')
})

test('"today" is today after a restart, and chosen dates stay', async () => {
  // Without myCalls the filter lands in htime, with it in my_calls_htime, so one restart covers
  // both periods.
  const { history } = await restartAfter(
    { ...filter, htime: { ...range, period: HISTORY_TIME_TODAY } },
    { ...filter, htime: { ...range, period: HISTORY_TIME_CUSTOM }, myCalls: true },
  )

  expect(history.htime.dateFrom.toDateString()).toBe(new Date().toDateString())
  expect(history.my_calls_htime).toEqual({ ...range, period: HISTORY_TIME_CUSTOM })
})

test('a log-out keeps what belongs to the device and forgets the account, also after a restart', async () => {
  const store = await start()
  store.dispatch(signIn)
  store.dispatch({ ...filter, htime: { ...range, period: HISTORY_TIME_CUSTOM } })
  store.dispatch({ type: types.SETTINGS_CHANGE_LANGUAGE, language: 'en-US' })
  store.dispatch({ type: types.SESSION_SETTINGS_SET_PUSH_TOKEN, pushToken: 'token' })
  store.dispatch({ type: types.NETWORK_CHANGE, isConnected: false })
  store.dispatch({ type: types.LOGOUT })

  // Looked at before the restart too: the log-out has to reset the running state, not just what is
  // saved.
  const state = store.getState()
  expect(state.sessionSettings).toEqual({ pushToken: 'token' })
  expect(state.network.isConnected).toBe(false)
  expect(state.settings.language).toBe('en-US')

  await settle()
  const { auth, history, settings } = (await start()).getState()
  expect(auth).toMatchObject({ account: null, password: null })
  expect(history).toMatchObject({ htype: 'all', htime: { period: 'this_week' } })
  expect(settings.language).toBe('en-US')
})

test('the phone book is written when it changed, and only then', async () => {
  const setItem = jest.spyOn(AsyncStorage, 'setItem')
  const writes = () => setItem.mock.calls.filter(([key]) => key === 'root.deviceContacts').length
  const book = (name: string): StoreAction => ({
    type: types.SETTINGS_DEVICE_CONTACTS,
    deviceContacts: { contacts: [['9121234567', name]], date: Date.now() },
  })

  const { settings } = await restartAfter(book('Anna'), { type: types.SETTINGS_SET_PUSH_ENABLED, pushEnabled: true })
  expect(settings.deviceContacts?.contacts).toEqual([['9121234567', 'Anna']])
  expect(writes()).toBe(1)

  // The list is equal but newly built, and its date is later by the fake clock: neither may cause
  // a write. PAGE changes a saved setting, which must leave the phone book alone.
  await restartAfter(book('Anna'), { type: 'PAGE', newPage: 3 })
  expect(writes()).toBe(1)
  await restartAfter(book('Anne'))
  expect(writes()).toBe(2)
})

// The first entry breaks off and does not parse, so its fields fall back to the defaults. The
// second one parses: "in" is kept, while the custom period without dates, the numeric via and the
// historyType "OWN" are replaced.
test.each([
  ['an entry that can not be read', '{"htype":', 'all'],
  ['an odd field', '{"htype":"in","htime":{"period":"custom"},"via":7,"historyType":"OWN"}', 'in'],
])('%s costs only itself', async (_case, entry, htype) => {
  await restartAfter({ type: 'PAGE', newPage: 3 }, { ...filter, htime: { ...range, period: HISTORY_TIME_CUSTOM } })
  await AsyncStorage.setItem('root.history', entry)

  const { history, settings } = (await start()).getState()
  const via = { name: null, numbers: [], allLength: 0 }
  expect(history).toMatchObject({ htype, htime: { period: 'this_week' }, via, historyType: 'EXTERNAL' })
  expect(settings.newPage).toBe(3)
})
