/*
 * Puts one client session through random sequences of trouble and checks after each step that its
 * promises still hold. A `World` ties a real `WS` to a fake device and a fake exchange; fast-check
 * draws steps from `anyStep`, which act on the world or let simulated time pass. The world records
 * its questions and the time of troubles, because a timeout counts as a fault only where no
 * trouble explains it. Each run ends with a recovery, after which a new question must be answered
 * within a second.
 */
import { array, assert, asyncProperty, nat, oneof, toStringMethod, type Arbitrary } from 'fast-check'
import { ask } from './ask'
import { FakeDevice, pass, settle } from './testing/FakeDevice'
import { FakeExchange } from './testing/FakeExchange'
import type { Answer, Command } from './types'
import { WS } from './WS'

jest.mock('@/core/analytics/crashLog', () => ({ crashLog: jest.fn() }))

/** About 100 steps each. */
const RUNS = 220
const MOST_STEPS = 200
/**
 * Longest time that a question may stay without any answer, even an error, whatever trouble there
 * is.
 */
const GUARD_MS = 25_000
/** How long a trouble may be felt after its end: a dead socket has to be noticed, and connections pause. */
const AFTERMATH_MS = 60_000

interface Question {
  n: number
  askedAt: number
  callbacks: number
  answer?: Answer<unknown>
  /** Went unanswered although nothing but a lost socket or two stood in its way. */
  isLost?: boolean
}

/** A client, its device and its exchange, and what must hold between them whatever happens. */
class World {
  readonly exchange = new FakeExchange()
  readonly device = new FakeDevice(this.exchange)
  readonly session = new WS('wss://pbx.example/ws/', this.device)
  private readonly questions: Question[] = []
  private readonly troubles = new Set<string>()
  private troubledUntil = -Infinity
  private lastCuts: number[] = []

  constructor() {
    this.session.onconnected = () => this.session.sendRequest({ '': 'login' }, () => {})
    this.device.online()
  }

  ask() {
    const question: Question = { n: this.questions.length, askedAt: Date.now(), callbacks: 0 }
    this.questions.push(question)
    const counting = {
      sendRequest: (command: Command, callback: Parameters<WS['sendRequest']>[1]) =>
        this.session.sendRequest(command, reply => {
          // Counted before the reply goes on to `ask`, so a second call shows even if `ask` would
          // take no notice of it.
          question.callbacks++
          callback(reply)
        }),
      giveUp: (command: Command) => this.session.giveUp(command),
    }
    void ask(counting, { '': 'telnums', n: question.n }).then(answer => {
      question.answer = answer
      question.isLost = !answer.ok && answer.reason === 'timeout' && !this.wasTroubledSince(question.askedAt)
    })
    return question
  }

  begin(trouble: string) {
    this.troubles.add(trouble)
  }

  end(trouble: string) {
    // Steps come in random order, so an end may have no begin; then nothing was wrong and the
    // excuse isn't extended.
    if (this.troubles.delete(trouble)) this.troubledUntil = Date.now() + AFTERMATH_MS
  }

  /** Something that is over at once, but may cost the answers under way. */
  strike(act: () => void) {
    this.troubledUntil = Date.now() + AFTERMATH_MS
    act()
  }

  /** A lost socket is no trouble, until one follows the other so fast that the client has to pause. */
  cut(act: () => void) {
    this.lastCuts = [...this.lastCuts, Date.now()].slice(-4)
    // With cuts at 0, 10, 20 and 59 s the fourth is a storm; had it come at 60 s, it would not be.
    const isStorm = this.lastCuts.length === 4 && Date.now() - Math.min(...this.lastCuts) < AFTERMATH_MS
    if (isStorm) this.strike(act)
    else act()
  }

  /**
   * A question put before or during a trouble is excused, and so is one put in its aftermath:
   * after a strike at 5 s, whatever was asked before 65 s.
   */
  private wasTroubledSince(time: number) {
    return this.troubles.size > 0 || this.troubledUntil > time
  }

  /** All troubles end and the network comes back: a second later the session must serve. */
  async recover() {
    // The exchange must serve again before the device reports online below, or the new connection
    // would meet the old fault.
    Object.assign(this.exchange, { isRefusing: false, isSilent: false, latency: 10, framesLeft: Infinity })
    for (const trouble of [...this.troubles]) this.end(trouble)
    this.device.become('active')
    this.device.offline()
    this.device.online()
    const question = this.ask()
    await pass(1000)
    expect(question.answer).toEqual({ ok: true, data: question.n })
  }

  check() {
    expect(this.exchange.breaches).toEqual([])
    expect(this.questions.filter(({ isLost, callbacks }) => isLost || callbacks > 1)).toEqual([])
    const overdue = this.questions.filter(({ askedAt, answer }) => !answer && Date.now() - askedAt > GUARD_MS)
    expect(overdue).toEqual([])
    // Sign-ins have no `n` and may well repeat, so they drop out; question 0 stays, because `??`
    // replaces only null and undefined.
    const carriedOut = this.exchange.done.flatMap(({ n }) => n ?? [])
    expect(new Set(carriedOut).size).toBe(carriedOut.length)
  }
}

interface Step {
  run(world: World): unknown
  /** How a failure names the step. */
  [toStringMethod]: () => string
}

const stepWith = (weight: number, name: string, most: number, run: (world: World, size: number) => unknown) => ({
  weight,
  arbitrary: nat(most).map((size): Step => ({
    run: world => run(world, size),
    [toStringMethod]: () => (most ? `${name} ${size}` : name),
  })),
})
const step = (weight: number, name: string, run: Step['run']) => stepWith(weight, name, 0, run)

/**
 * Weights are relative: an end is drawn twice as often as its begin, so troubles tend not to last.
 * Short passes can fall in the middle of a conversation, while long ones reach beyond both the 25
 * s guard and the 60 s aftermath.
 */
const anyStep: Arbitrary<Step> = oneof(
  step(30, 'ask', world => world.ask()),
  stepWith(30, 'pass', 200, (_world, ms) => pass(ms)),
  stepWith(10, 'pass', 90_000, (_world, ms) => pass(ms)),
  step(6, 'cut', world => world.cut(() => world.exchange.cut())),
  stepWith(6, 'cut after frames', 5, (world, frames) => world.cut(() => (world.exchange.framesLeft = frames + 1))),
  stepWith(4, 'latency', 800, ({ exchange }, ms) => (exchange.latency = ms)),
  step(4, 'online reports', ({ device }) => [1, 2, 3, 4, 5].forEach(() => device.online())),
  step(2, 'broken frame', ({ exchange }) => exchange.socket?.say('{"seq":')),
  step(2, 'unknown frame', ({ exchange }) => exchange.socket?.say({ weather: 'fine' })),
  step(2, 'forget', world => world.strike(() => world.exchange.forgetSessions())),
  step(2, 'bye frame', world => world.strike(() => world.exchange.socket?.say({ bye: true }))),
  step(2, 'dead socket', world => world.strike(() => world.exchange.numb())),
  step(2, 'other network', ({ device }) => device.online('cellular')),
  ...(
    [
      ['refusing', world => (world.exchange.isRefusing = true), world => (world.exchange.isRefusing = false)],
      ['silence', world => (world.exchange.isSilent = true), world => (world.exchange.isSilent = false)],
      ['offline', world => world.device.offline(), world => world.device.online()],
      ['background', world => world.device.become('background'), world => world.device.become('active')],
    ] satisfies [string, Step['run'], Step['run']][]
  ).flatMap(([trouble, begin, end]) => [
    step(2, `begin ${trouble}`, world => {
      world.begin(trouble)
      begin(world)
    }),
    step(4, `end ${trouble}`, world => {
      end(world)
      world.end(trouble)
    }),
  ]),
  step(3, 'recover', world => world.recover()),
)

test('a session survives whatever happens to it', async () => {
  jest.useFakeTimers()
  // Fixed draws help a failing sequence to fail again, which fast-check relies on to shrink it.
  jest.spyOn(Math, 'random').mockReturnValue(0.5)

  // By default fast-check keeps arrays much shorter than `maxLength`; `size: 'max'` lets them use
  // the full range.
  const survives = asyncProperty(array(anyStep, { maxLength: MOST_STEPS, size: 'max' }), async steps => {
    const world = new World()
    for (const { run } of steps) {
      await run(world)
      await settle()
      world.check()
    }
    await world.recover()
    // The next run shares the fake clock, so no timer of this world may be left to fire in it.
    world.session.disconnect()
    jest.clearAllTimers()
  })
  await assert(survives, { numRuns: RUNS })
}, 60_000)
