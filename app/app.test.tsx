import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { sentEvents } from '@/core/analytics/sentEvents'
import { getPushPermission } from '@/core/device/push'
import type { Command, Session } from '@/core/exchange/types'
import { LOGIN_SUCCESS, SESSION_OPEN_DASHBOARD, SETTINGS_SET_PUSH_ENABLED } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { appState, type AppActivity } from '@/platform/appState'
import { currentTexts } from '@/texts/table'
import { ErrorBoundary } from '@/ui/ErrorBoundary'
import { followAppState } from './launch'
import { useActivePeriods } from './useActivePeriods'

jest.mock('@/core/device/push', () => ({
  checkPushPermission: jest.fn().mockResolvedValue(false),
  getPushPermission: jest.fn(),
  getPushToken: jest.fn(),
  isAskingForPush: jest.fn(),
}))

let go: (state: AppActivity) => void = () => {}
let current: AppActivity = 'active'

beforeEach(() => {
  jest.spyOn(appState, 'current', 'get').mockImplementation(() => current)
  jest.spyOn(appState, 'subscribe').mockImplementation(listener => {
    go = state => {
      current = state
      listener(state)
    }
    return () => {}
  })
  followAppState()
})

test('a failure of the screens leaves a way to begin anew, and is reported', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let isBroken = true
  const Screen = () => {
    if (isBroken) throw new Error('No such row')
    return <Text>History</Text>
  }
  await render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  )
  screen.getByText(currentTexts.WARNING_TEXT)
  expect(sentEvents.at(-1)?.name).toContain('No such row')

  isBroken = false
  await fireEvent.press(screen.getByText(currentTexts.NO_NETWORK_BTN))
  screen.getByText('History')
})

test.each([
  ['refused', false, [{ '': 'setpushtoken', enabled: false }], false],
  ['granted', true, [], true],
])(
  'back in front with push on, the user is asked first; the exchange hears of it only when %s',
  async (_case, isAllowed, commands, isEnabled) => {
    const asked: Command[] = []
    const sendRequest: Session['sendRequest'] = (command, onReply) => {
      asked.push(command)
      onReply({ response: {} })
    }
    const ws: Session = { url: '', isBye: false, disconnect: () => {}, sendRequest }
    store.dispatch({ type: LOGIN_SUCCESS, account: '702@firm.example', ws })
    store.dispatch({ type: SETTINGS_SET_PUSH_ENABLED, pushEnabled: true })
    jest.mocked(getPushPermission).mockResolvedValue(isAllowed)

    go('active')
    await act(() => new Promise(resolve => setTimeout(resolve)))
    expect(asked).toMatchObject(commands)
    expect(asked).toHaveLength(commands.length)
    expect(store.getState().settings.pushEnabled).toBe(isEnabled)
  },
)

test('only a minute in one piece counts as an active period', async () => {
  jest.useFakeTimers()
  const Periods = () => {
    useActivePeriods()
    return null
  }
  await render(
    <Provider store={store}>
      <Periods />
    </Provider>,
  )
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  const count = () => store.getState().settings.dateActivityItems.length

  await act(() => store.dispatch({ type: SESSION_OPEN_DASHBOARD }))
  await act(() => go('active'))
  await pass(30)
  await act(() => go('inactive'))
  await pass(40)
  expect(count()).toBe(0)
  await act(() => go('active'))
  await pass(59)
  expect(count()).toBe(0)
  await pass(100)
  expect(count()).toBe(1)
  jest.useRealTimers()
})
