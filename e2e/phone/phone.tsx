import AsyncStorage from '@react-native-async-storage/async-storage'
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import '@/app/index'
import { ProviderApp } from '@/app/ProviderApp'
import { store } from '@/core/store/store'
import { makeCompany } from '../../demo-pbx/company/company'
import { PASSWORD } from '../../demo-pbx/company/people'
import { Exchange } from '../../demo-pbx/exchange'

/** A row acts this long after a tap, and then takes no other one for a while. */
const ROW_ACTS_MS = 350
const ROWS_REST_MS = 1000
const patience = { timeout: 100_000 }

const finger = { nativeEvent: { pageY: 300, locationY: 20 } }

const user = userEvent.setup()

export let exchange: Exchange

beforeAll(async () => {
  Object.assign(global, { IS_REACT_ACT_ENVIRONMENT: false }) // the app may change whenever it wants
  exchange = await new Exchange(makeCompany('duskvane')).listen()
  await AsyncStorage.multiSet([
    ['ALREADY_LAUNCHED', 'true'],
    ['contactSyncronizationPopup', 'true'],
  ])
})

afterAll(async () => {
  store.getState().login.ws?.disconnect()
  await exchange.close()
})

export const start = () => render(<ProviderApp />)

const errors: string[] = []

/** React wonders at an app that changes by itself, lists at rows that are all equally high. */
const isNoise = (error: string) => /support act\(|\[legend-list\]/.test(error)

/** Each test finds the app just started, and an administrator signed in. */
beforeEach(async () => {
  exchange.control.clear()
  for (const kind of ['error', 'warn'] as const) {
    jest.spyOn(console, kind).mockImplementation((...words) => errors.push(words.join(' ')))
  }
  start()
  await find(/^(tab_settings|auth_input_login)$/)
  if (screen.queryByTestId('auth_input_login')) await signIn()
  await find('tab_settings')
})

afterEach(() => {
  const faults = errors.splice(0).filter(error => !isNoise(error))
  expect([...faults, ...exchange.control.breaches]).toEqual([])
})

/** The first one with this test id, as soon as it is there and nothing covers it. */
export async function find(testID: string | RegExp) {
  const found = await screen.findAllByTestId(testID, {}, patience).catch(() => [])
  if (!found[0]) throw new Error(`There is no "${testID}", but:\n${describeScreen()}`)
  return found[0]
}

/** Presses these one after another, each as soon as it is there. */
export async function press(...testIDs: string[]) {
  for (const testID of testIDs) {
    fireEvent.press(await find(testID), finger)
    await wait(ROW_ACTS_MS)
    await wait(ROWS_REST_MS)
  }
}

/** The native page that this stands on. */
export async function findPage(testID: string) {
  let page = await find(testID)
  while (page.parent && (page.type as unknown) !== 'RNSScreen') page = page.parent
  return page
}

/** A finger goes right over this. From iOS 26 on that closes a page which doesn't want swipes from its edge only. */
export async function swipeRight(testID: string) {
  const page = await findPage(testID)
  const { gestureEnabled, fullScreenSwipeEnabled } = page.props
  if (gestureEnabled === false || fullScreenSwipeEnabled === 'false') return
  fireEvent(page, 'dismissed', { nativeEvent: { dismissCount: 1 } })
}

export async function see(text: string) {
  const found = await screen.findAllByText(text, {}, patience).catch(() => [])
  if (!found[0]) throw new Error(`Nobody says "${text}", but:\n${describeScreen()}`)
}

export const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

export const type = async (testID: string, text: string) => user.type(await find(testID), text)

export async function signIn(login = 'admin') {
  await type('auth_input_login', `${login}@${exchange.domain}`)
  await type('login_password', PASSWORD)
  await press('LoginForm EnterButton')
}

export const signOut = () => press('tab_settings', 'log_out', 'popup_action2')

/** As if the app had just been installed. */
export async function startFirstTime() {
  await signOut()
  await find('auth_input_login')
  screen.unmount()
  await AsyncStorage.removeItem('ALREADY_LAUNCHED')
  start()
}

function describeScreen() {
  const shown = [...screen.queryAllByTestId(/./), ...screen.queryAllByText(/./)]
  return shown.map(({ props }) => props.testID ?? `"${props.children}"`).join(', ')
}
