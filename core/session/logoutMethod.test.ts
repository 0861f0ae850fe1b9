import { authToken } from '@/core/exchange/authToken'
import type { Command, ServerReply, Session } from '@/core/exchange/types'
import { logoutMethod } from './logoutMethod'

/** Answers each command in turn; a missing answer is silence. */
function makeSession(...replies: (ServerReply | undefined)[]) {
  const asked: Command[] = []
  const session: Session = {
    url: '',
    isBye: false,
    disconnect: jest.fn(),
    sendRequest(command, onReply) {
      const reply = replies[asked.push(command) - 1]
      if (reply) onReply(reply)
    },
  }
  return { session, asked }
}

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each<[string, ServerReply | undefined, number]>([
  ['confirmed', { response: {} }, 0],
  ['refused', { error: 'X' }, 10_000],
  ['answered with something else', { response: { left: 1 } }, 10_000],
  ['offline', { noAnswer: 'offline' }, 0],
  ['unanswered', undefined, 10_000],
])('a log-out that is %s ends the session and forgets its token', async (_case, reply, patience) => {
  const { session, asked } = makeSession({ response: {} }, reply)
  const onDone = jest.fn()
  await authToken.keep('token')

  void logoutMethod(session, onDone)
  await jest.advanceTimersByTimeAsync(Math.max(0, patience - 1))
  expect(onDone).toHaveBeenCalledTimes(patience ? 0 : 1)
  await jest.advanceTimersByTimeAsync(1)

  expect(asked).toMatchObject([{ '': 'setpushtoken', active: false }, { '': 'bye' }])
  expect(onDone).toHaveBeenCalledTimes(1)
  expect(session.disconnect).toHaveBeenCalledTimes(1)
  expect(await authToken.read()).toBeNull()
})

test('a log-out that the exchange overtakes with a bye leaves the next user alone', async () => {
  const { session } = makeSession({ response: {} })
  const onDone = jest.fn()
  void logoutMethod(session, onDone)

  Object.assign(session, { isOver: true })
  await authToken.keep('of the next user')
  await jest.advanceTimersByTimeAsync(10_000)
  expect(onDone).not.toHaveBeenCalled()
  expect(await authToken.read()).toBe('of the next user')
})
