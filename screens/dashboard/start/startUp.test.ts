import AsyncStorage from '@react-native-async-storage/async-storage'
import { SceneRouter, type SceneNavigator } from '@/core/router'
import { LOGIN_SUCCESS, LOGOUT } from '@/core/store/actionTypes'
import type { LoginState } from '@/core/store/slices/login'
import { store } from '@/core/store/store'
import { startUp } from './startUp'

jest.mock('@/core/config/constants', () => ({ ...jest.requireActual('@/core/config/constants'), DISPLAY_SURVEY: true }))
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), appVersion: '2.12.0' }))

const opened: string[] = []

/** Every scene is closed as soon as it has opened. */
const navigator = {
  has: () => true,
  open(key: string, { onClose }: { onClose?: () => void }) {
    opened.push(key)
    onClose?.()
    return key
  },
}

beforeEach(async () => {
  jest.useFakeTimers()
  opened.length = 0
  await AsyncStorage.clear()
  SceneRouter.connect(navigator as unknown as SceneNavigator)
  store.dispatch({ type: LOGOUT })
})
afterEach(() => jest.useRealTimers())

async function start(login: Partial<LoginState> = {}, isWatched = () => true) {
  store.dispatch({ type: LOGIN_SUCCESS, account: 'anna@company.example', ws: null, ...login })
  const end = startUp(isWatched)
  await jest.advanceTimersByTimeAsync(10_000)
  await end
}

const popup = (id: number) => ({ id: String(id), data: { type: 'popup' as const } })
const page = 'https://operator.example/year?company=1'
const known = { VERSION: '2.12.0', LAUNCH_COUNT: '7' }

test.each<[string, Record<string, string>, Partial<LoginState>, string[], Record<string, string>]>([
  ['the very first time', { VERSION: '2.12.0' }, {}, [], { LAUNCH_COUNT: '1' }],
  ['the second time', { ...known, LAUNCH_COUNT: '1' }, {}, ['showSurvey'], { LAUNCH_COUNT: '2' }],
  ['the second time, the survey is known', { ...known, LAUNCH_COUNT: '1', SURVEY_CARD: 'open' }, {}, [], {}],
  [
    'after an update',
    { ...known, VERSION: '2.11.3' },
    { promotion: { ttl: 'New' } },
    ['popup', 'news'],
    { OLDVERSION: '2.11.3', VERSION: '2.12.0', LAUNCH_COUNT: '1' },
  ],
  ['after a mend', { ...known, VERSION: '2.12.5' }, {}, [], { VERSION: '2.12.5', LAUNCH_COUNT: '8' }],
  [
    'two accounts have become one',
    { ...known, VERSION: '2.11.3', SUCCESSFUL_BINDING: 'dvid' },
    { notifications: [popup(1)] },
    ['popup'],
    { OLDVERSION: '2.11.3', VERSION: '2.12.0', LAUNCH_COUNT: '7' },
  ],
  [
    'the year comes before a notification',
    known,
    { NYStatisticsUrl2022: page, notifications: [popup(1)] },
    ['nyStatisticAnnounce'],
    { NYSTATISTIC2022: 'true' },
  ],
  [
    'two notifications are known',
    { ...known, NOTIFICATIONS: '3|7|' },
    { notifications: [popup(3), popup(7), popup(9)] },
    ['popup'],
    { NOTIFICATIONS: '3|7|9|' },
  ],
])('%s', async (_case, before, login, expected, after) => {
  await AsyncStorage.multiSet(Object.entries(before))
  await start(login)
  expect(opened).toEqual(expected)
  expect(Object.fromEntries(await AsyncStorage.multiGet(Object.keys(after)))).toEqual(after)
})

test('whoever has gone elsewhere is greeted next time', async () => {
  await AsyncStorage.multiSet(Object.entries({ ...known, VERSION: '2.11.3' }))
  await start({}, () => false)
  expect(opened).toEqual([])
  store.dispatch({ type: LOGOUT })
  await start()
  expect(opened).toEqual(['news'])
})

test('a device without any room shows the news all the same', async () => {
  await AsyncStorage.multiSet(Object.entries({ ...known, VERSION: '2.11.3' }))
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error('disk is full'))
  await start({ notifications: [popup(1)] })
  expect(opened).toEqual(['news', 'popup'])
})
