/*
 * Checks how PbxSession numbers, acknowledges and repeats frames, without a network. A fake socket
 * collects what the session writes, and a fake owner answers each request at once and collects the
 * breaches.
 */
import type { WebSocket } from 'ws'
import { PbxSession, type Frame } from './session'

/**
 * Frames count from 1 and request ids from 0, so a client that behaves sends id = seq - 1.
 */
const login = (seq: number, id = seq - 1) => ({ seq, ack: 0, payload: { What: 'request', id, '': { '': 'login' } } })

function openSession() {
  const breaches: string[] = []
  const sent: Frame[] = []
  const owner = { answer: async () => ({ response: {} }), breach: (what: string) => void breaches.push(what) }
  const session = new PbxSession(owner, 'localhost')
  const socket = { send: (line: string) => sent.push(JSON.parse(line)), close() {} } as unknown as WebSocket
  session.attach(socket)
  return { session, socket, sent, breaches }
}

/**
 * Answers leave through setImmediate, so a test has to let the loop turn before it looks at them.
 */
const nextTurn = () => new Promise(resolve => setImmediate(resolve))

// Each case expects one breach at most. The repeated frame is reported once because its payload is
// then skipped, so its old request id is never judged.
test.each<[string, Frame[], string[]]>([
  ['two requests in order', [login(1), login(2)], []],
  ['a frame left out', [login(1), login(3)], ['data frame 3 follows 1']],
  ['a frame twice', [login(1), login(1)], ['data frame 1 came twice']],
  ['a request id used again', [login(1), login(2, 0)], ['request id 0 is not new']],
  ['an acknowledgement of nothing', [{ ack: 2 }], ['acknowledged 2, but only 0 were sent']],
  ['a field that nobody knows', [{ ack: 0, note: 1 }], ['acknowledgement: unknown field "note"']],
])('judges %s', async (_case, frames, expected) => {
  const { session, breaches } = openSession()
  frames.forEach(frame => session.take(frame))
  await nextTurn()
  expect(breaches).toEqual(expected)
})

test('repeats on a new socket what was not acknowledged, and hears what was lost', async () => {
  const { session, socket, sent, breaches } = openSession()
  session.take(login(1))
  session.take(login(2))
  await nextTurn()
  // The first turn was queued before the answers resolved and runs ahead of the flush; the second
  // one lets the flush happen.
  await nextTurn()
  const response = (id: number) => ({ What: 'response', id, '': { response: {} } })
  expect(sent).toEqual([{ ack: 2, seq: 1, payloads: [response(0), response(1)] }])

  session.detach(socket)
  // Acknowledges response 1 of 2 and sends frames 2 and 3. Frame 2 was taken before and is
  // skipped; frame 3 is new. The session therefore repeats payload 2 at once, and the answer to
  // frame 3 follows as payload 3.
  session.resume(socket, { sid: session.sid, ack: 1, seq: 2, payloads: [login(2).payload, login(3).payload] })
  expect(sent[1]).toEqual({ status: 'ok', ack: 3, seq: 2, payloads: [response(1)] })
  await nextTurn()
  await nextTurn()
  expect(sent[2]).toEqual({ ack: 3, seq: 3, payload: response(2) })
  expect(breaches).toEqual([])
})
