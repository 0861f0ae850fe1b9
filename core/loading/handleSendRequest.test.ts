/*
 * Drives the alert for a failed command through a fake navigator, with analytics and the network
 * check mocked. A test hands in a `retry` spy, lets the awaits before the alert run out with
 * `settle`, then presses the second button. The open scenes and the calls of `retry` tell what the
 * press has done.
 */
import { amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { network } from '@/platform/network'
import type { PopupProps } from '@/ui/popups/types'
import handleSendRequest from './handleSendRequest'

jest.mock('@/core/analytics/amplitude', () => ({
  ...jest.requireActual('@/core/analytics/amplitude'),
  amplitudeCountedEvent: jest.fn(),
}))
jest.mock('@/platform/network', () => ({ network: { check: jest.fn(), subscribe: jest.fn() } }))

let navigator: ReturnType<typeof connectFakeNavigator<PopupProps>>
const shown = () => navigator.scenes.map(({ key }) => key)
/**
 * Real timers: a timeout fires after the pending promise callbacks, so the alert is open, or
 * closed, by then.
 */
const settle = () => new Promise(resolve => setTimeout(resolve))
const setOnline = (isConnected: boolean) =>
  jest.mocked(network.check).mockResolvedValue({ isConnected, type: isConnected ? 'wifi' : 'none' })

async function pressTryAgain() {
  navigator.scenes.at(-1)?.props.secondAction?.method?.()
  await settle()
}

// Clearing drops recorded calls but keeps what `setOnline` has mocked, so a test sets its own
// connection first.
beforeEach(() => {
  jest.clearAllMocks()
  navigator = connectFakeNavigator()
})

test('the button of the alert tries again, once', async () => {
  setOnline(true)
  const retry = jest.fn()
  void handleSendRequest(retry, 'timeout', { requestType: 'telnums' })
  await settle()
  expect(shown()).toEqual(['popupLogin'])
  expect(retry).not.toHaveBeenCalled()

  await pressTryAgain()
  expect(shown()).toEqual([])
  expect(retry).toHaveBeenCalledTimes(1)
  const report = { screen: undefined, type: 'timeout', request: 'telnums' }
  expect(jest.mocked(amplitudeCountedEvent).mock.calls).toEqual([
    ['[error] pop-up', report],
    ['[error] pop-up try again', report],
  ])
})

test('without a connection that is what the alert says, until there is one', async () => {
  setOnline(false)
  const retry = jest.fn()
  void handleSendRequest(retry, 'refused')
  await settle()
  expect(navigator.scenes.at(-1)?.props.firstAction?.info?.icon?.name).toBe('internet')

  // Still offline, the button closes this alert and opens another one with the reason 'offline':
  // one scene again, and `retry` untouched.
  await pressTryAgain()
  expect(shown()).toEqual(['popupLogin'])
  expect(retry).not.toHaveBeenCalled()

  setOnline(true)
  await pressTryAgain()
  expect(shown()).toEqual([])
  expect(retry).toHaveBeenCalledTimes(1)
})
