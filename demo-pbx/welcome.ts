/*
 * Turns a new socket into a session. The first good frame is the greeting: with a sid it takes up
 * a known session, without one it begins a new session, and later frames go straight to that
 * session. Breaches are noted but seldom stop anything. When the socket closes, the session is
 * only detached and stays in exchange.sessions, ready to be resumed.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { IncomingMessage } from 'node:http'
import type { WebSocket } from 'ws'
import type { Exchange } from './exchange'
import { anyRecord, findFault, isRecord, number, oneOf, record, text } from './fields'
import { PbxSession, type Frame } from './session'

/** Listens to a new socket. Its first frame says whether a session begins or goes on. */
export function welcome(exchange: Exchange, socket: WebSocket, { url = '', headers }: IncomingMessage) {
  if (!new URL(url, 'ws://any').searchParams.get('domain')) exchange.breach(`socket without a domain: ${url}`)
  const host = headers.host ?? exchange.domain
  let session: PbxSession | undefined
  let hasGreeted = false
  socket.on('message', async data => {
    const frame = parse(String(data))
    if (!frame) return exchange.breach('frame is no JSON record', String(data))
    if (session) return session.take(frame)
    if (hasGreeted) return exchange.breach('frame before the answer to the greeting', frame)
    // Set before the await: a delayed answer leaves time for more frames, and a second one must
    // not begin another session. It also stays set when the greeting fails, so further frames on
    // this socket count as breaches.
    hasGreeted = true
    if (await goesWrong(exchange, socket)) return
    session = 'sid' in frame ? resume(exchange, socket, frame) : begin(exchange, socket, frame, host)
  })
  socket.on('close', () => session?.detach(socket))
}

async function goesWrong({ control }: Exchange, socket: WebSocket) {
  const fault = control.takeFault('hello')
  if (fault.delayMs) await wait(fault.delayMs)
  if (fault.dropSocket) socket.terminate()
  if ('reply' in fault) socket.send(JSON.stringify(fault.reply))
  if (fault.frame !== undefined) socket.send(fault.frame)
  // Unlike for uploads, a dropped socket counts here too, since no session should begin on it.
  return fault.silent || fault.dropSocket || 'reply' in fault || fault.frame !== undefined
}

function resume({ sessions }: Exchange, socket: WebSocket, frame: Frame) {
  const session = sessions.get(String(frame.sid))
  if (session) session.resume(socket, frame)
  else socket.send(JSON.stringify({ status: 'error', error: 'Invalid session' }))
  // Undefined for an unknown sid. The client then needs a new socket, because this one has used up
  // its greeting.
  return session
}

function begin(exchange: Exchange, socket: WebSocket, frame: Frame, host: string) {
  const fault = findFault(frame, helloFields)
  // A faulty greeting is noted, yet the session begins all the same.
  if (fault) exchange.breach(`hello frame: ${fault}`, frame)
  const session = new PbxSession(exchange, host)
  exchange.sessions.set(session.sid, session)
  // Has to come before the write, which goes to the attached socket and is lost without one.
  session.attach(socket)
  session.write({ status: 'ok', sid: session.sid })
  return session
}

function parse(line: string): Frame | undefined {
  try {
    const frame: unknown = JSON.parse(line)
    // Valid JSON that is no record ends like broken JSON: undefined, which the caller reports as a
    // breach.
    return isRecord(frame) ? frame : undefined
  } catch {
    return undefined
  }
}

const helloFields = {
  task: oneOf('Main'),
  'socket-id': number,
  useragent: text,
  params: record({ apiVersion: oneOf(2), appId: oneOf('mobile'), clientInfo: anyRecord }),
}
