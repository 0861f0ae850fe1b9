import { answersOf, keyOf } from '@/core/exchange/answers'
import type { Command, ServerReply } from '@/core/exchange/types'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import type { PopupProps } from '@/ui/popups/types'
import { checkEntity } from './checkEntity'

let navigator: ReturnType<typeof connectFakeNavigator<PopupProps>>

beforeEach(() => {
  jest.useFakeTimers()
  navigator = connectFakeNavigator()
})
afterEach(() => jest.useRealTimers())

/** Asks for a record; the exchange answers each time with the next reply. */
function check(...replies: ServerReply[]) {
  const outcome = jest.fn()
  const ws = { sendRequest: (_command: Command, answer: (reply: ServerReply) => void) => answer(replies.shift() ?? {}) }
  const apiObj: Command<{ user?: object }> = { '': 'userinfo' }
  void checkEntity({ ws, apiObj, entityName: 'user', errorText: 'Gone' }).then(outcome)
  return Object.assign(outcome, { readKnown: () => answersOf(ws).read(keyOf(apiObj)) })
}

test.each<[string, ServerReply]>([
  ['an answer without it', { response: {} }],
  ['a refusal that says so', { error: 'Unknown domain object "anna"' }],
])('a record is gone after %s, once the user has read that', async (_case, reply) => {
  const outcome = check(reply)
  await jest.advanceTimersByTimeAsync(0)
  expect(navigator.newest()?.firstAction?.info?.text).toBe('Gone')
  expect(outcome).not.toHaveBeenCalled()
  navigator.newest()?.onClose?.()
  await jest.advanceTimersByTimeAsync(0)
  expect(outcome).toHaveBeenCalledWith('gone')
})

test.each<[string, ServerReply]>([
  ['a passing error', { error: 'INTERNAL' }],
  ['silence', { noAnswer: 'lost' }],
])('%s is no deletion: it can be asked again, or nothing happens', async (_case, reply) => {
  const outcome = check(reply, { response: { user: {} } })
  await jest.advanceTimersByTimeAsync(1_000)
  navigator.newest()?.secondAction?.method?.()
  navigator.newest()?.onClose?.()
  await jest.advanceTimersByTimeAsync(0)
  expect(outcome).toHaveBeenCalledWith('there')
  expect(outcome.readKnown()).toEqual({ data: { user: {} } }) // for the card that opens next

  const givenUp = check(reply)
  await jest.advanceTimersByTimeAsync(1_000)
  navigator.newest()?.onClose?.()
  await jest.advanceTimersByTimeAsync(0)
  expect(givenUp).toHaveBeenCalledWith('unknown')
})
