/*
 * Signs a session in over a fake device and exchange, then checks that a command sent through
 * `ask` brings its data back and that the exchange has noted no breaches.
 */
import { ask } from './ask'
import type { Command } from './types'
import { FakeDevice, pass } from './testing/FakeDevice'
import { FakeExchange } from './testing/FakeExchange'
import { WS } from './WS'

jest.mock('@/core/analytics/crashLog', () => ({ crashLog: jest.fn() }))
jest.useFakeTimers()

const command = (n: unknown = 1): Command => ({ '': 'telnums', n })

/** A session that signs in whenever the exchange makes a new one. */
async function signIn() {
  const exchange = new FakeExchange()
  const device = new FakeDevice(exchange)
  const session = new WS('wss://pbx.example/ws/', device)
  const signIns = jest.fn()
  // Assigned before `online()`, so that the handler is in place when the connection comes up.
  session.onconnected = () => session.sendRequest({ '': 'login' }, signIns)
  device.online()
  await pass(100)
  expect(signIns).toHaveBeenCalledWith({ r: 'a' })
  return { exchange, device, session, signIns }
}

test('x', async () => {
  const { exchange, session } = await signIn()
  const answer = ask(session, command(5))
  // Time must move before the answer is awaited: under fake timers nothing else moves it.
  await pass(100)
  await expect(answer).resolves.toEqual({ ok: true, data: 5 })
  expect(exchange.breaches).toEqual([])
})
