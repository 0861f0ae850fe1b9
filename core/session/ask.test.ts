/*
 * Runs `ask` against a sender that replies at once or never, and checks the settled answer and
 * whether the command was given up.
 */
import { ask } from './ask'
import type { Command, ServerReply } from './types'

test.each<[string, Command, ServerReply | undefined, object]>([
  ['data', { '': 'telnums' }, { response: { telnums: [] } }, { ok: true, data: { telnums: [] } }],
  ['a refusal', { '': 'telnums' }, { error: 'FORBIDDEN' }, { ok: false, reason: 'refused', error: 'FORBIDDEN' }],
  ['nothing where data is due', { '': 'telnums' }, {}, { ok: false, reason: 'refused' }],
  ['nothing where nothing is due', { '': 'deletenote' }, {}, { ok: true }],
  ['the news of being offline', { '': 'telnums' }, { noAnswer: 'offline' }, { ok: false, reason: 'offline' }],
  ['the news of a lost session', { '': 'telnums' }, { noAnswer: 'lost' }, { ok: false, reason: 'timeout' }],
  ['silence', { '': 'telnums' }, undefined, { ok: false, reason: 'timeout' }],
])('settles after %s', async (_case, command, reply, expected) => {
  // Must come before `ask`, which starts its time limit as soon as it is called.
  jest.useFakeTimers()
  const giveUp = jest.fn()
  const answer = ask({ sendRequest: (_command, onReply) => reply && onReply(reply), giveUp }, command)
  jest.advanceTimersByTime(25_000)
  // `toEqual` ignores undefined properties, so a refusal without an error text matches too.
  await expect(answer).resolves.toEqual(expected)
  // A reply takes the command off the limit, so only silence gives it up.
  expect(giveUp).toHaveBeenCalledTimes(reply ? 0 : 1)
})
