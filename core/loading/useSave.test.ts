/*
 * Checks `useSave` from two sides: what its promise hands back, and what the user is told before
 * that. Commands wait in the fake session until `newest().reply(...)`, popups gather in the fake
 * navigator, and the tests press their buttons or close them by hand. `outcome` is a spy on the
 * promise, so an empty list of calls means that the save still waits for the user. Fake timers
 * cover the second before a refusal is told and the 25 s of silence that count as a failure.
 */
import { act, renderHook } from '@testing-library/react-native'
import { createElement, type PropsWithChildren } from 'react'
import type { Command, Failure, ServerReply, Work } from '@/core/exchange/types'
import { getAccounts } from '@/core/requests/employees'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { SceneIdContext } from '@/core/router/scene'
import { LOGIN } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import type { PopupProps } from '@/ui/popups/types'
import { signInToFake, withStore } from './testing/fakeSession'
import { useAnswer } from './useAnswer'
import { useSave } from './useSave'

const change: Command = { '': 'setuserinfo' }

let navigator: ReturnType<typeof connectFakeNavigator<PopupProps>>

beforeEach(() => {
  jest.useFakeTimers()
  navigator = connectFakeNavigator()
})
afterEach(() => jest.useRealTimers())

/**
 * Gives the hook the scene id 'form', so that the navigator's `isOnTop` can say whether the user
 * is still there.
 */
const inScene = ({ children }: PropsWithChildren) =>
  createElement(withStore, null, createElement(SceneIdContext.Provider, { value: 'form' }, children))

/**
 * The async form also runs the promise callbacks between timers, which a popup that opens after an
 * await depends on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

// None of these replies may pass for a success, even those without an `error` at the top.
test.each<[string, ServerReply]>([
  ['an error', { error: 'FORBIDDEN' }],
  ['an error inside the response', { response: { error: 'FORBIDDEN' } }],
  ['errors of single fields', { response: { errors: ['ext'] } }],
  ['an empty answer', {}],
])('%s is a failure; the second try is the last word', async (_case, reply) => {
  const { questions, newest } = signInToFake()
  const { result } = renderHook(useSave, { wrapper: withStore })
  const outcome = jest.fn()
  act(() => void result.current.save(change).then(outcome))
  expect(result.current.isSaving).toBe(true)
  // While a save runs, another one resolves to undefined at once and sends nothing, so a double
  // press can't do the change twice.
  await expect(result.current.save(change)).resolves.toBeUndefined() // a second press
  expect(questions).toHaveLength(1)

  await newest().reply(reply)
  await wait(1_000)
  // The popup is open now: `isSaving` is off already, but the promise stays pending until the user
  // has chosen.
  expect([outcome.mock.calls, result.current.isSaving]).toEqual([[], false])
  // Trying again sends the command anew, so `newest()` is now the second question. Its empty
  // `errors` list is a success, where `['ext']` was a failure.
  await act(async () => navigator.newest()?.secondAction?.method?.())
  await newest().reply({ response: { errors: [] } })
  expect(outcome).toHaveBeenCalledWith({ ok: true, data: { errors: [] } })
})

test('a refusal that belongs to a field is handed back untold', async () => {
  const { newest } = signInToFake()
  const { result } = renderHook(useSave, { wrapper: withStore })
  const outcome = jest.fn()
  // For errors of single fields `error` is the list itself, while a general refusal carries a code
  // such as 'FORBIDDEN'; that is how a form can pick out its own.
  act(() => void result.current.save(change, { isOwn: ({ error }) => Array.isArray(error) }).then(outcome))
  await newest().reply({ response: { errors: ['ext'] } })
  expect(outcome).toHaveBeenCalledWith({ ok: false, reason: 'refused', error: ['ext'], details: { errors: ['ext'] } })
  // A refusal is told with a delay, so only after this second does the missing popup prove
  // anything.
  await wait(1_000)
  expect(navigator.newest()).toBeUndefined()
})

// Silence is told even to somebody who has left, since the change may have been done; a refusal
// only with `tellsAnywhere`.
test.each<[string, reply: ServerReply | undefined, tellsAnywhere: boolean, isTold: boolean]>([
  ['silence', undefined, false, true],
  ['a refusal', { error: 'FORBIDDEN' }, false, false],
  ['a refusal that matters everywhere', { error: 'FORBIDDEN' }, true, true],
])('somebody who has left the form meanwhile: is %s told?', async (_case, reply, tellsAnywhere, isTold) => {
  navigator = connectFakeNavigator({ isOnTop: () => false })
  const { newest } = signInToFake()
  const { result } = renderHook(useSave, { wrapper: inScene })
  const outcome = jest.fn()
  act(() => void result.current.save(change, { tellsAnywhere }).then(outcome))
  if (reply) await newest().reply(reply)
  await wait(reply ? 1_000 : 25_000)
  // The pair is popups and settled promises: a told failure waits for the user, an untold one is
  // handed back without him.
  expect([navigator.scenes.length, outcome.mock.calls.length]).toEqual(isTold ? [1, 0] : [0, 1])
})

test('what the user has to choose anew is told once, without a way to try again', async () => {
  signInToFake()
  const { result } = renderHook(useSave, { wrapper: inScene })
  const outcome = jest.fn()
  // The work returns this failure itself and asks the session nothing; `words` names the text that
  // the popup shows.
  const gone: Failure = { ok: false, reason: 'refused', words: 'FILE_DELETE' }
  await act(async () => void result.current.save(async () => gone).then(outcome))
  const [popup] = navigator.scenes.map(({ props }) => props)
  expect([popup?.firstAction?.info?.text, popup?.secondAction]).toEqual([currentTexts.FILE_DELETE, undefined])
  expect([outcome.mock.calls, result.current.isSaving]).toEqual([[], false])
  await act(async () => popup?.onClose?.())
  // `onClose` is called directly, which leaves the popup in the list: a length of one means that
  // no second popup has come.
  expect([outcome.mock.calls, navigator.scenes.length]).toEqual([[[gone]], 1])
})

// `onLost` is for doubt only: a refusal is an answer, and a question changes nothing, so neither
// calls it.
test.each<[string, Command, ServerReply | undefined, isTold: boolean]>([
  ['a change without an answer', change, undefined, true],
  ['a change that was refused', change, { error: 'FORBIDDEN' }, false],
  ['a question without an answer', getAccounts(), undefined, false],
])('the form learns what may have been done: %s', async (_case, command, reply, isTold) => {
  const { newest } = signInToFake()
  const { result } = renderHook(useSave, { wrapper: withStore })
  const onLost = jest.fn()
  act(() => void result.current.save(command, { onLost, isOwn: () => true }))
  if (reply) await newest().reply(reply)
  else await wait(25_000)
  expect([result.current.isSaving, onLost.mock.calls.length > 0]).toEqual([false, isTold])
})

test.each<[string, ServerReply, data: unknown]>([
  ['disappears with a save', { response: {} }, undefined],
  ['stays after a refusal', { error: 'FORBIDDEN' }, 'old'],
])('what a save replaces %s, and loads anew', async (_case, reply, data) => {
  const { newest } = signInToFake()
  const { result } = renderHook(() => ({ ...useSave(), card: useAnswer({ '': 'userinfo' }) }), { wrapper: withStore })
  await newest().reply({ response: 'old' })
  act(() => void result.current.save(change, { replaces: ['userinfo'], isOwn: () => true }))
  // `newest()` moves along: first the card's question on opening, here the change, and below the
  // card's question asked anew. Both cases load again; they differ in whether the old data shows
  // until then.
  await newest().reply(reply)
  expect(result.current.card.data).toBe(data)
  await newest().reply({ response: 'new' })
  expect(result.current.card.data).toBe('new')
})

test.each<[string, () => unknown]>([
  ['a sign-out', () => act(() => void store.dispatch({ type: LOGIN }))],
  ['a fault on the way', () => {}],
])('%s ends a save: nothing waits for ever', async (_case, happen) => {
  const { newest } = signInToFake()
  const { result } = renderHook(useSave, { wrapper: withStore })
  const outcome = jest.fn()
  const work: Work<unknown> = async ask => {
    const answer = await ask(change)
    // Reached only when the reply arrives while the save still counts on it; this is the fault of
    // the second case.
    if (answer.ok) throw new Error('No such field')
    return answer
  }
  act(() => void result.current.save(work, { waiting: 'Please wait', isOwn: () => true }).then(outcome))
  await happen()
  await newest().reply({ response: {} })
  // One call of `outcome` in both cases: the save settles exactly once, and no popup is left open.
  expect([outcome.mock.calls.length, result.current.isSaving, navigator.scenes]).toEqual([1, false, []])

  // The same hook must accept another save afterwards; a busy mark left behind would turn this one
  // away as a second press.
  signInToFake()
  act(() => void result.current.save(change))
  expect(result.current.isSaving).toBe(true)
})
