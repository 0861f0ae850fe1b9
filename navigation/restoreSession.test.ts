import { act, renderHook } from '@testing-library/react-native'
import { openSocket } from '@/core/exchange/socket'
import { pass } from '@/core/exchange/testing/FakeDevice'
import { FakeExchange } from '@/core/exchange/testing/FakeExchange'
import { SceneRouter, type SceneNavigator } from '@/core/router'
import { loginQR } from '@/core/session/signIn'
import { AUTH } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import { storage } from '@/platform/storage'
import { restoreSession } from './restoreSession'
import { beginStart, useStart } from './useStart'

jest.mock('@/platform/network', () => ({
  network: {
    check: async () => ({ isConnected: true }),
    subscribe: (listener: (state: object) => void) => {
      listener({ isConnected: true, type: 'wifi' })
      return () => {}
    },
  },
}))
jest.mock('@/core/exchange/socket', () => ({ openSocket: jest.fn() }))

function replaceExchange(settings: Partial<FakeExchange>) {
  const exchange = Object.assign(new FakeExchange(), settings)
  jest.mocked(openSocket).mockImplementation(exchange.openSocket)
  return exchange
}

test.each<[string, Partial<FakeExchange>]>([
  ['a late refusal', { latency: 3000, reply: () => ({ error: 'WRONG_PASS_LOGIN' }) }],
  ['a late welcome', { latency: 3000 }],
  ['silence', { isSilent: true }],
])('%s for the saved account leaves alone who has signed in meanwhile', async (_case, settings) => {
  jest.useFakeTimers()
  const slow = replaceExchange(settings)
  store.dispatch({ type: AUTH, account: 'anna@slow.example', password: 'secret', url: 'wss://slow.example/ws/' })
  void restoreSession()
  await pass(3500)

  replaceExchange({ reply: () => ({ authtoken: 'token' }) })
  await Promise.all([store.dispatch(loginQR('boris@company.example', 'once')), pass(100)])
  await pass(60_000)
  expect(store.getState()).toMatchObject({
    auth: { account: 'boris@company.example' },
    login: { account: 'boris@company.example', ws: { isOver: false } },
  })
  expect(slow.openSockets).toEqual([])
})

const saved = {
  type: AUTH,
  account: 'anna@company.example',
  password: 'secret',
  url: 'wss://company.example/ws/',
} as const

test('the session that begins before the app is drawn is the only one, until the screens crash', async () => {
  jest.useFakeTimers()
  await storage.set('ALREADY_LAUNCHED', 'true')
  const exchange = replaceExchange({})
  store.dispatch(saved)
  void beginStart()
  const app = await renderHook(useStart)
  await act(() => pass(500))
  expect(app.result.current).toBeDefined()
  expect(exchange.sessions.size).toBe(1)

  await app.unmount()
  await renderHook(useStart)
  await act(() => pass(500))
  expect(exchange.sessions.size).toBe(2)
  expect(exchange.openSockets).toHaveLength(1)
})

test('offline, the way to try again waits for the sign-in screen', async () => {
  jest.useFakeTimers()
  jest.spyOn(network, 'check').mockResolvedValue({ isConnected: false, type: 'none' })
  const navigator = { currentScene: undefined as string | undefined, open: jest.fn() }
  SceneRouter.connect(navigator as unknown as SceneNavigator)
  store.dispatch(saved)
  void restoreSession()
  await pass(1000)
  expect(navigator.open).not.toHaveBeenCalled()

  navigator.currentScene = 'loginScene'
  await pass(200)
  expect(navigator.open).toHaveBeenCalledTimes(1)
})
