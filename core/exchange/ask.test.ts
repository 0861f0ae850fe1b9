/*
 * Checks how a reply, a refusal or silence becomes an Answer, with stub senders in place of a
 * session. A stub calls back at once or not at all, and fake time then runs out the 25 s guard.
 * Later tests cover a shared Limit, a session that is over and the stricter reading for editors.
 */
import { byAnyAnswer, byEmptyAnswer } from './done'
import { ask, asWhole, Limit } from './ask'
import { list, record, text } from './kinds'
import { isDone, reply, type Command, type ServerReply } from './types'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const telnums: Command = { '': 'telnums' }
/**
 * Here a missing response is the success, so {} settles as ok; telnums has no isDone and falls
 * back to needing a response, so the same {} is a refusal.
 */
const deletion: Command = { '': 'deletenote', [isDone]: byEmptyAnswer }

test.each<[string, Command, ServerReply | undefined, object]>([
  ['data', telnums, { response: { telnums: [] } }, { ok: true, data: { telnums: [] } }],
  [
    'an empty list in other words',
    { '': 'sims', [reply]: record({ sims: list(text) }, {}) },
    { response: { sims: {} } },
    { data: { sims: [] } },
  ],
  ['a refusal', telnums, { error: 'FORBIDDEN' }, { ok: false, reason: 'refused', error: 'FORBIDDEN' }],
  ['nothing where data is due', telnums, {}, { ok: false, reason: 'refused' }],
  ['nothing where nothing is due', deletion, {}, { ok: true }],
  ['data where nothing is due', deletion, { response: {} }, { ok: false, reason: 'refused' }],
  ['an error where any answer will do', { '': 'setsim', [isDone]: byAnyAnswer }, { error: 1 }, { ok: false, error: 1 }],
  ['the news of being offline', telnums, { noAnswer: 'offline' }, { ok: false, reason: 'offline' }],
  ['the news of a lost session', telnums, { noAnswer: 'lost' }, { ok: false, reason: 'timeout' }],
  ['silence', telnums, undefined, { ok: false, reason: 'timeout' }],
])('settles after %s', async (_case, command, given, expected) => {
  const giveUp = jest.fn()
  // With undefined given, onReply is never called and only the limit can settle the answer.
  const answer = ask({ sendRequest: (_command, onReply) => given && onReply(given), giveUp }, command)
  jest.advanceTimersByTime(25_000)
  await expect(answer).resolves.toMatchObject(expected)
  // A reply leaves the limit before the time is up, so giveUp is called in silence alone.
  expect(giveUp).toHaveBeenCalledTimes(given ? 0 : 1)
})

test('commands under one limit end together; only what has gone out may have been done', async () => {
  const sendRequest = jest.fn()
  const limit = new Limit()
  const first = ask({ sendRequest }, telnums, limit)
  jest.advanceTimersByTime(20_000)
  // A giveUp that returns false says the command had not gone out, so its failure lacks mayBeDone.
  // The first sender has no giveUp and counts as sent.
  const second = ask({ sendRequest, giveUp: () => false }, telnums, limit)
  jest.advanceTimersByTime(5_000)
  // The limit ended at 20 + 5 = 25 s, so this one settles without being sent: two requests for
  // three commands.
  const third = ask({ sendRequest }, telnums, limit)
  const silence = { ok: false, reason: 'timeout' }
  const lost = { ...silence, mayBeDone: true }
  expect(await Promise.all([first, second, third])).toEqual([lost, silence, silence])
  expect(sendRequest).toHaveBeenCalledTimes(2)
})

test('after a log-out nobody is told that the exchange is silent', async () => {
  const settled = jest.fn()
  void ask({ sendRequest() {}, isOver: true }, telnums).then(settled)
  // The async variant also lets promise callbacks run, so an answer settled by mistake would show
  // before the check.
  await jest.advanceTimersByTimeAsync(25_000)
  expect(settled).not.toHaveBeenCalled()
})

// The item {} lacks tn and is dropped from the list; asWhole turns that loss into a refusal.
// Errors inside the response are found before the kind reads anything.
test.each<[string, ServerReply, object]>([
  ['an answer of which something is of no use', { response: { sims: [{}] } }, { ok: false, reason: 'refused' }],
  ['a whole one', { response: { sims: [{ tn: 1 }] } }, { ok: true, data: { sims: [{ tn: '1' }] } }],
  ['a refusal inside of it', { response: { error: 'busy' } }, { reason: 'refused', error: 'busy' }],
  ['one code in place of a list', { response: { errors: 'busy' } }, { reason: 'refused', error: 'busy' }],
])('an editor gets %s', async (_case, given, expected) => {
  const sims = { '': 'sims', [reply]: record({ sims: list(record({ tn: text }, {})) }, {}) } satisfies Command
  const answer = ask({ sendRequest: (_command, onReply) => onReply(given) }, asWhole(sims))
  await expect(answer).resolves.toMatchObject(expected)
})
