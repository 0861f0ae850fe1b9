import { SceneRouter, type SceneNavigator } from '@/core/router'
import { authToken } from '@/core/session/authToken'
import type { Command, ServerReply, Session } from '@/core/session/types'
import type { PopupProps } from '@/ui/popups/types'
import { blobToBase64, checkEntity, checkSimAvalability, logoutMethod } from './screens'

const settle = () => jest.advanceTimersByTimeAsync(0)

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

let popup: PopupProps | undefined

beforeEach(() => {
  jest.useFakeTimers()
  popup = undefined
  const navigator = { open: (_key: string, props: PopupProps) => (popup = props), close: () => {}, pop: () => {} }
  SceneRouter.connect(navigator as unknown as SceneNavigator)
})
afterEach(() => jest.useRealTimers())

test.each<[string, ServerReply | undefined, number]>([
  ['confirmed', { response: {} }, 0],
  ['refused', { error: 'X' }, 0],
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

const check = (session: Session) =>
  checkEntity({
    ws: session,
    apiObj: { '': 'userinfo' } as Command<{ user?: object }>,
    entityName: 'user',
    errorText: 'Gone',
  })

test.each<[string, ServerReply]>([
  ['is gone', { response: {} }],
  ['is refused', { error: 'NOT_FOUND' }],
])('a record that %s is told of, and given up when the popup has closed', async (_case, reply) => {
  const outcome = jest.fn()
  check(makeSession(reply).session).catch(outcome)
  await settle()
  expect(popup?.firstAction?.info?.text).toBe('Gone')
  expect(outcome).not.toHaveBeenCalled()

  popup?.onClose?.()
  await settle()
  expect(outcome).toHaveBeenCalledWith(true)
})

test('a check without an answer settles with the outcome of its second try', async () => {
  const found = jest.fn()
  const { session, asked } = makeSession(undefined, { response: { user: {} } })
  void check(session).then(found)
  await jest.advanceTimersByTimeAsync(25_000)
  expect(found).not.toHaveBeenCalled()

  popup?.secondAction?.method?.()
  await settle()
  expect(asked).toHaveLength(2)
  expect(found).toHaveBeenCalledTimes(1)
})

test('a SIM card is looked for in the list', async () => {
  const sims = [{ tn: '79001' }]
  await checkSimAvalability({ ws: makeSession({ response: { sims } }).session, simTn: '79001' })

  void checkSimAvalability({ ws: makeSession({ response: { sims } }).session, simTn: '79002' }).catch(() => {})
  await settle()
  expect(popup).toBeDefined()
})

test('a file becomes text', async () => {
  jest.useRealTimers()
  globalThis.FileReader = class {
    result = 'data:audio/wav;base64,UklGRg=='
    onload?: () => void
    readAsDataURL = () => this.onload?.()
  } as unknown as typeof FileReader
  expect(await blobToBase64(new Blob())).toEqual({ data: 'UklGRg==', type: 'audio/wav' })
})
