import { ask } from '@/core/exchange/ask'
import { authToken } from '@/core/exchange/authToken'
import { openSocket } from '@/core/exchange/socket'
import { pass } from '@/core/exchange/testing/FakeDevice'
import { FakeExchange } from '@/core/exchange/testing/FakeExchange'
import { WS } from '@/core/exchange/WS'
import { updateAccountSettings } from '@/core/requests/employees'
import { LOGOUT } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import { connectWS } from './connectWS'
import { saveOwnPassword } from './saveOwnPassword'
import { login, loginQR, recreateWS } from './signIn'

jest.mock('@/platform/network', () => ({
  network: {
    check: jest.fn(async () => ({ isConnected: true })),
    subscribe: (listener: (state: object) => void) => {
      listener({ isConnected: true, type: 'wifi' })
      return () => {}
    },
  },
}))
jest.mock('@/core/exchange/socket', () => ({ openSocket: jest.fn() }))

const account = 'anna@company.example'
const state = () => store.getState()

let exchange: FakeExchange

function replaceExchange() {
  exchange = new FakeExchange()
  jest.mocked(openSocket).mockImplementation(exchange.openSocket)
}

beforeEach(() => {
  jest.useFakeTimers()
  replaceExchange()
})

afterEach(async () => {
  store.dispatch({ type: LOGOUT })
  await pass(100)
})

test('a password opens the session, whatever becomes of the reports', async () => {
  exchange.reply = request => (request[''] === 'login' ? { r: 'a', partner: 'varn' } : undefined)
  void store.dispatch(login(account, 'secret'))
  await pass(100)
  expect(state().login).toMatchObject({ account, role: 'a', partner: 'varn' })
  expect(state().auth).toMatchObject({ account, password: 'secret' })
})

test.each([
  ['a refusal', { error: 'WRONG_PASS_LOGIN' }, { error: 'WRONG_PASS_LOGIN', partnerInfo: {} }],
  [
    'a refusal that names whom to call',
    { error: { error: 'BLOCKER', telnum: '78001112233' } },
    { error: 'BLOCKER', partnerInfo: { telnum: '78001112233' } },
  ],
])('%s is told, and its session ends', async (_case, reply, told) => {
  exchange.reply = () => reply
  void store.dispatch(login(account, 'wrong'))
  await pass(60_000)
  expect(state().login).toMatchObject({ ...told, ws: null })
  expect(exchange.sockets).toHaveLength(1)
  expect(exchange.openSockets).toEqual([])
})

test('an exchange that does not take the call is told at once', async () => {
  exchange.isRefusing = true
  void store.dispatch(login(account, 'secret'))
  await pass(100)
  expect(state().login.error).toBe('AUTHENTICATION_FAILED')
  exchange.isRefusing = false
  await pass(60_000)
  expect(exchange.sockets).toHaveLength(1)
})

test('an answer that comes after 25 s signs nobody in', async () => {
  exchange.latency = 7000
  const isAnswered = store.dispatch(login(account, 'secret'))
  await pass(60_000)
  expect(await isAnswered).toBe(false)
  expect(state().login.ws).toBeNull()
  expect(exchange.openSockets).toEqual([])
})

test('a network without internet is told soon', async () => {
  jest.mocked(network.check).mockResolvedValueOnce({ isConnected: true, isInternetReachable: false, type: 'wifi' })
  exchange.isSilent = true
  const isAnswered = store.dispatch(login(account, 'secret'))
  await pass(5100)
  expect(await isAnswered).toBe(false)
  expect(exchange.openSockets).toEqual([])
})

test('another sign-in ends the session before it, and a log-out the last one with its token', async () => {
  void store.dispatch(login(account, 'secret'))
  await pass(100)
  const [first] = exchange.openSockets
  replaceExchange()
  exchange.reply = () => ({ authtoken: 'new' })
  await Promise.all([store.dispatch(loginQR('boris@company.example', 'once')), pass(100)])
  expect(first?.isClosed).toBe(true)
  await expect(authToken.read()).resolves.toBe('new')

  store.dispatch({ type: LOGOUT })
  await pass(100)
  expect(exchange.openSockets).toEqual([])
  await expect(authToken.read()).resolves.toBeNull()
})

test('a QR code is used once: a lost session signs in with the token that came for it', async () => {
  exchange.reply = () => ({ authtoken: 'token' })
  await Promise.all([store.dispatch(loginQR(account, 'once')), pass(100)])
  exchange.forgetSessions()
  await pass(1000)
  const signIns = exchange.done.filter(request => request[''] === 'login')
  expect(signIns).toMatchObject([{ qrtoken: 'once' }, { authtoken: 'token', dvid: null }])
})

test('a QR sign-in that the user has left signs nobody in', async () => {
  exchange.latency = 1000
  const leaving = new AbortController()
  const ended = store.dispatch(loginQR(account, 'once', leaving.signal)).catch(() => 'left')
  await pass(3500)
  leaving.abort()
  await pass(60_000)
  await expect(ended).resolves.toBe('left')
  expect(state().login.ws).toBeNull()
})

test('a restart signs in with the saved token', async () => {
  await authToken.keep('saved')
  const session = new WS('wss://company.example/ws/')
  const [result] = await Promise.all([connectWS(session, { account, authtoken: 'older' }), pass(100)])
  store.dispatch(recreateWS(account, session, result))
  expect(exchange.done[0]).toMatchObject({ username: account, authtoken: 'saved' })
  expect(state().login.ws).toBe(session)
})

test('a bye logs out again once a change of the own password has come to nothing', async () => {
  void store.dispatch(login(account, 'secret'))
  await pass(2000)
  const { ws } = state().login
  exchange.reply = request => (request[''] === 'login' ? { error: 'WRONG_PASS_LOGIN' } : undefined)
  void saveOwnPassword(() => ask(ws!, updateAccountSettings({ pwd: 'new' })), 'new')
  await pass(30_000)
  exchange.session.send({ What: 'bye' })
  await pass(100)
  expect(ws?.isBye).toBe(true)
})

describe('a session that the exchange has forgotten', () => {
  const signIns = () => exchange.done.filter(request => request[''] === 'login')

  /** Signs in, and has the next sign-ins answered with these errors, one after the other. */
  async function forget(...errors: unknown[]) {
    exchange.reply = () => ({ authtoken: 'token' })
    void store.dispatch(login(account, 'secret'))
    await pass(2000)
    exchange.reply = request => {
      const error = request[''] === 'login' && errors.shift()
      return error ? { error } : { authtoken: 'next' }
    }
    exchange.forgetSessions()
    await pass(20_000)
  }

  test.each<[string, unknown[], ways: string[], isBye: boolean]>([
    ['whatever passes', ['INTERNAL', { error: 'BUSY' }, 'BLOCKER'], ['token', 'token', 'token', 'token'], false],
    ['a token that is no longer good', ['WRONG_PASS_LOGIN'], ['token', 'password'], false],
    ['a new password', ['WRONG_PASS_LOGIN', 'WRONG_PASS_LOGIN'], ['token', 'password'], true],
    ['a blocked address', ['FORBIDDEN'], ['token'], false],
  ])('after %s: signed out only when nothing else is left', async (_case, errors, ways, isBye) => {
    await forget(...errors)
    expect(
      signIns()
        .slice(1)
        .map(request => (request.authtoken ? 'token' : 'password')),
    ).toEqual(ways)
    expect(state().login.ws?.isBye).toBe(isBye)
  })
})
