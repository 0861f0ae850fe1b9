import { loginQR } from '@/core/session/signIn'
import { openSocket } from '@/core/session/socket'
import { pass } from '@/core/session/testing/FakeDevice'
import { FakeExchange } from '@/core/session/testing/FakeExchange'
import { AUTH } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { restoreSession } from './restoreSession'

jest.mock('@/platform/network', () => ({
  network: {
    check: async () => ({ isConnected: true }),
    subscribe: (listener: (state: object) => void) => {
      listener({ isConnected: true, type: 'wifi' })
      return () => {}
    },
  },
}))
jest.mock('@/core/session/socket', () => ({ openSocket: jest.fn() }))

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
