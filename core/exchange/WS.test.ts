/*
 * Plays single scenes between a real `WS` and a fake exchange on a fake clock, from greeting to
 * logout. A case starts from `connect` or, already signed in, from `signIn`; then it disturbs the
 * exchange or the device, lets simulated time pass and looks at what was heard, which sockets were
 * opened and which answers came back. Exact numbers in the expectations build on what signing in
 * has used up: frame 1 in each direction and request id 0.
 */
import { crashLog } from '@/core/analytics/crashLog'
import { network } from '@/platform/network'
import { ask, askPatiently, followAnswer } from './ask'
import { FakeDevice, pass } from './testing/FakeDevice'
import { FakeExchange } from './testing/FakeExchange'
import type { Command } from './types'
import { WS } from './WS'

jest.mock('@/core/analytics/crashLog', () => ({ crashLog: jest.fn() }))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})

function connect() {
  const exchange = new FakeExchange()
  const device = new FakeDevice(exchange)
  const session = new WS('wss://pbx.example/ws/', device)
  device.online()
  return { exchange, device, session }
}

/** A session that signs in whenever the exchange makes a new one. */
async function signIn() {
  const client = connect()
  client.session.onconnected = () => client.session.sendRequest({ '': 'login' }, () => {})
  await pass(100)
  return client
}

const question = (n: unknown = 1): Command => ({ '': 'telnums', n })

describe('frames', () => {
  test('greet, number and repeat what the exchange may not have heard', async () => {
    const { exchange, session } = await signIn()
    const first = exchange.socket
    // From here the exchange no longer hears what the socket is given, so both questions stay
    // unacknowledged and have to be repeated.
    exchange.numb()
    void ask(session, question(7))
    void ask(session, question(8))
    exchange.cut()
    await pass(100)

    const clientInfo = { uniqueID: 'device' }
    expect(first?.heard).toEqual([
      {
        task: 'Main',
        'socket-id': 0,
        useragent: expect.any(String),
        params: { apiVersion: 2, appId: 'mobile', clientInfo },
      },
      { seq: 1, ack: 0, payload: { What: 'request', id: 0, '': { '': 'login' } } },
    ])
    // Login was frame 1 and has been acknowledged, so the batch starts at `seq` 2; its second
    // payload counts as 3 without saying so. Request ids run one behind, because they start at 0.
    expect(exchange.socket?.heard).toEqual([
      {
        sid: '1',
        ack: 1,
        seq: 2,
        payloads: [
          { What: 'request', id: 1, '': question(7) },
          { What: 'request', id: 2, '': question(8) },
        ],
      },
    ])
  })

  test('acknowledge every fifth, and keep a quiet socket alive', async () => {
    const { exchange } = await signIn()
    const heard = exchange.session.socket.heard
    for (let n = 0; n < 3; n++) exchange.session.send({ note: n })
    await pass(100)
    // The login frame carried `ack` 0, and its answer was frame 1. Three notes bring `ack` to 4,
    // and 4 - 0 isn't more than `MOST_UNANSWERED`; the fourth makes it 5, which is due.
    expect(heard).toHaveLength(2)
    exchange.session.send({ note: 3 })
    await pass(100)
    expect(heard.slice(2)).toEqual([{ ack: 5 }])
    await pass(60_000)
    expect(heard.slice(3)).toEqual([{ seq: 2, ack: 5, payload: { '': 'noop' } }])
  })

  test('are heard once, also in a batch that repeats some', async () => {
    const { exchange, session } = await signIn()
    session.onmessage = jest.fn()
    const [first, second] = [{ note: 1 }, { note: 2 }]
    exchange.session.socket.say({ ack: 1, seq: 2, payload: first })
    // With `ack` at 2 by now, `receive` cuts 2 + 1 - 2 = 1 payload off the front of the batch, and
    // `ack` moves to 2 + 2 - 1 = 3.
    exchange.session.socket.say({ ack: 1, seq: 2, payloads: [first, second] })
    await pass(100)
    expect(jest.mocked(session.onmessage).mock.calls).toEqual([[first], [second]])
  })

  test('that are missing are asked for once', async () => {
    const { exchange, session } = await signIn()
    exchange.session.skipNumber()
    const answers = [1, 2, 3].map(n => ask(session, question(n)))
    await pass(1000)
    expect(await Promise.all(answers)).toEqual([1, 2, 3].map(data => ({ ok: true, data })))
    // The first answer above the gap makes the client change sockets. It asks no second time, or
    // further frames above the same gap would cost a socket each.
    expect(exchange.sockets).toHaveLength(2)
    expect(crashLog).toHaveBeenCalledTimes(1)
  })
})

describe('a session', () => {
  test('answers on another socket when its own is dead', async () => {
    const { exchange, session } = await signIn()
    exchange.numb()
    const answer = ask(session, question(5))
    await pass(11_000)
    await expect(answer).resolves.toEqual({ ok: true, data: 5 })
  })

  test('never carries out what its sender has given up', async () => {
    const { exchange, device, session } = await signIn()
    exchange.numb()
    const answer = ask(session, { '': 'adduser' })
    device.offline()
    await pass(25_000)
    await expect(answer).resolves.toEqual({ ok: false, reason: 'timeout', mayBeDone: true })
    device.online()
    await pass(1000)
    // On resuming, a keep-alive went out under the number of the withdrawn request, so `adduser`
    // was never heard.
    expect(exchange.done).toEqual([{ '': 'login' }])
    expect(exchange.breaches).toEqual([])
  })

  test('tells whoever waits that the exchange has forgotten it', async () => {
    const { exchange, session } = await signIn()
    for (let time = 0; time < 1000; time++) {
      const callback = jest.fn()
      exchange.numb()
      session.sendRequest(question(), callback)
      exchange.forgetSessions()
      await pass(4000)
      expect(callback.mock.calls).toEqual([[{ noAnswer: 'lost' }]])
    }
    // One socket for the sign-in and two for each round: the first tries to resume and is turned
    // away, the second greets anew. 1 + 1000 * 2 = 2001.
    expect(exchange.sockets).toHaveLength(2001)
  })

  test('leaves an exchange in peace that hangs up at once, and is back within 30 s', async () => {
    const { exchange, session } = await signIn()
    exchange.isHangingUp = true
    exchange.cut()
    await pass(10 * 60_000)
    expect(exchange.sockets.length).toBeLessThan(60)
    exchange.isHangingUp = false
    await pass(30_000)
    const answer = ask(session, question(2))
    await pass(100)
    await expect(answer).resolves.toEqual({ ok: true, data: 2 })
  })

  test('is back at once for whoever asks, however long the exchange was down', async () => {
    const { exchange, session } = await signIn()
    exchange.isRefusing = true
    exchange.cut()
    await pass(10 * 60_000)
    exchange.isRefusing = false
    // `sendRequest` nudges the connection, so the question doesn't sit out the pause before the
    // next attempt.
    const answer = ask(session, question(4))
    await pass(100)
    await expect(answer).resolves.toEqual({ ok: true, data: 4 })
  })

  test('in which the exchange talks is not offline, though the system finds no internet; a load fails once', async () => {
    const state = { isConnected: true, isInternetReachable: false, type: 'wifi' }
    jest.spyOn(network, 'check').mockResolvedValue(state)
    const { exchange, session } = await signIn()
    exchange.reply = ({ n }) => (n === 0 ? undefined : { response: {} })
    const follow = async (isAnswered: boolean) => {
      const settle = jest.fn()
      followAnswer(session, () => askPatiently(session, question(0)), settle)
      // The two calls differ only here: an answer to another question shows that the exchange can
      // be reached, so the unanswered load is a timeout and not offline.
      if (isAnswered) void ask(session, question())
      await pass(26_000)
      // Loses the session once the load has already failed; `settle` must not be called a second
      // time for it.
      exchange.forgetSessions()
      await pass(5_000)
      return settle.mock.calls
    }
    expect(await follow(true)).toEqual([[{ ok: false, reason: 'timeout' }]])
    expect(await follow(false)).toEqual([[{ ok: false, reason: 'offline' }]])
  })

  test('keeps nothing while it is offline', async () => {
    const { device, session } = await signIn()
    device.offline()
    await expect(ask(session, question())).resolves.toEqual({ ok: false, reason: 'offline' })
    await pass(100)
    // Neither a retry nor the guard of a refused question may leave a timer running.
    expect(jest.getTimerCount()).toBe(0)
  })

  test('wakes up after a long sleep on a new socket, whatever the clock says', async () => {
    const { exchange, device, session } = await signIn()
    device.become('background')
    exchange.numb()
    // An hour back: time asleep measured by this clock comes out negative, so it can't be what
    // decides on the new socket.
    jest.setSystemTime(Date.now() - 3_600_000)
    device.become('active')
    const answer = ask(session, question(3))
    await pass(100)
    await expect(answer).resolves.toEqual({ ok: true, data: 3 })
  })

  test('is over for good once it is disconnected', async () => {
    const { exchange, device, session } = await signIn()
    session.disconnect()
    device.online()
    device.become('background')
    device.become('active')
    await pass(120_000)
    expect(exchange.sockets).toHaveLength(1)
    expect(exchange.openSockets).toEqual([])
  })
})

describe('the first connection', () => {
  test.each([
    ['is left to an owner who hears that it has failed', jest.fn(), 1],
    ['is tried again for an owner who does not listen', undefined, 3],
  ])('%s', async (_case, ondisconnect, sockets) => {
    const { exchange, session } = connect()
    // `handleClose` asks for another attempt if the session was accepted before or nobody listens
    // here. With a listener the first socket stays the only one; without, 1.5 s give room for
    // three.
    session.ondisconnect = ondisconnect
    exchange.isRefusing = true
    await pass(1500)
    expect(exchange.sockets).toHaveLength(sockets)
  })

  test('is tried again once the exchange has refused its greeting', async () => {
    const { exchange, session } = connect()
    session.onconnected = jest.fn()
    // No `sid` is known when the greeting is refused, so `startAnew` takes the path with a pause
    // instead of replacing the socket at once.
    exchange.isFull = true
    await pass(5_000)
    exchange.isFull = false
    await pass(5_000)
    expect(session.onconnected).toHaveBeenCalledTimes(1)
  })
})

describe('a bye', () => {
  test.each([
    ['an administrator', true],
    ['the own new password', false],
  ])('caused by %s logs out: %s', async (_cause, isBye) => {
    const { exchange, session } = await signIn()
    session.onbye = jest.fn()
    session.isChangingPassword = !isBye
    exchange.session.send({ What: 'bye' })
    await pass(100)
    exchange.forgetSessions()
    await pass(20_000)
    expect(session.isBye).toBe(isBye)
    expect(session.onbye).toHaveBeenCalledTimes(isBye ? 1 : 0)
    // A bye puts the connection to rest in both cases, so losing the session afterwards opens no
    // new socket.
    expect(exchange.sockets).toHaveLength(1)
  })

  test.each([true, false])('keeps a save waiting only for the own new password: %s', async isChangingPassword => {
    const { exchange, session } = await signIn()
    session.isChangingPassword = isChangingPassword
    exchange.reply = () => undefined
    const onReply = jest.fn()
    session.sendRequest({ '': 'setuserinfo' }, onReply)
    await pass(100)
    // Forgetting the session makes `loseSent` report the unanswered save as lost, except during a
    // change of the own password, when its callback stays silent.
    exchange.forgetSessions()
    await pass(1_000)
    expect(onReply.mock.calls).toEqual(isChangingPassword ? [] : [[{ noAnswer: 'lost' }]])
  })

  test('frame ends the session until there is a reason for a new one', async () => {
    const { exchange, device } = await signIn()
    // Unlike the payload `{ What: 'bye' }`, this frame only rests and forgets the session: `onbye`
    // isn't called, and the user's return starts a new session with a second login.
    exchange.session.socket.say({ bye: true })
    await pass(120_000)
    expect(exchange.sockets).toHaveLength(1)
    device.become('inactive')
    device.become('active')
    await pass(100)
    expect(exchange.done).toEqual([{ '': 'login' }, { '': 'login' }])
  })
})
