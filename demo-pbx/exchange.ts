import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { WebSocketServer, type WebSocket } from 'ws'
import { findRequestFault } from './command'
import { commands } from './commands'
import type { Company } from './company/company'
import { Control } from './control'
import { findFault, isRecord, number, oneOf, record, text, anyRecord } from './fields'
import { serve } from './services'
import { PbxSession, type Frame, type Payload, type SessionOwner } from './session'

/** The exchange of one company, at an address of its own. */
export class Exchange implements SessionOwner {
  readonly control = new Control()
  readonly sessions = new Map<string, PbxSession>()
  private readonly http = createServer((request, response) => void serve(this, request, response))
  private readonly sockets = new WebSocketServer({ server: this.http, path: '/ws/' })

  constructor(readonly company: Company) {
    this.sockets.on('connection', (socket, request) => this.meet(socket, request))
  }

  /** Port 0 takes any free one. */
  async listen(port = 0) {
    await new Promise<void>((resolve, reject) => {
      this.http.once('error', reject)
      this.http.listen(port, resolve)
    })
    return this
  }

  get port() {
    return (this.http.address() as AddressInfo).port
  }

  /** The part of a login after "@". */
  get domain() {
    return `localhost:${this.port}`
  }

  async close() {
    this.dropSockets()
    this.http.closeAllConnections()
    await new Promise(resolve => this.http.close(resolve))
  }

  /** The network between client and exchange breaks; sessions stay. */
  dropSockets() {
    for (const socket of this.sockets.clients) socket.terminate()
  }

  /** Clients that come back must start anew. */
  forgetSessions() {
    this.sessions.clear()
    this.dropSockets()
  }

  /** Ends every session from this side, as when an administrator signs somebody out. */
  endSessions() {
    for (const session of this.sessions.values()) session.send({ What: 'bye' })
  }

  breach(what: string, frame?: unknown) {
    this.control.breaches.push({ what, frame })
    console.error(`breach on ${this.domain}: ${what}`)
  }

  async answer(session: PbxSession, request: Payload): Promise<unknown> {
    this.control.note(request)
    const name = String(request[''])
    const fault = this.control.takeFault(name)
    if (fault.delayMs) await new Promise(resolve => setTimeout(resolve, fault.delayMs))
    if (fault.dropSocket) session.dropSocket()
    if (fault.frame !== undefined) session.writeText(fault.frame)
    if (fault.silent || fault.frame !== undefined) return undefined
    return 'reply' in fault ? fault.reply : this.run(session, name, request)
  }

  private run(session: PbxSession, name: string, request: Payload) {
    const command = commands[name]
    const fault = command ? findRequestFault(command, request) : 'is unknown'
    if (!command || fault) {
      this.breach(`command "${name}": ${fault}`, request)
      return { error: 'BAD_REQUEST' }
    }
    const { company } = this
    const person = company.people.find(({ login }) => login === session.login)
    return command.answer({ company, session, host: session.host }, person, request) ?? { error: 'NOT_AUTHORIZED' }
  }

  /** The first frame on a socket says whether a session begins or goes on. */
  private meet(socket: WebSocket, { url = '', headers }: IncomingMessage) {
    if (!new URL(url, 'ws://any').searchParams.get('domain')) this.breach(`socket without a domain: ${url}`)
    let session: PbxSession | undefined
    socket.on('message', data => {
      const frame = this.parse(String(data))
      if (!frame) return
      if (session) session.take(frame)
      else session = this.greet(socket, frame, headers.host ?? this.domain)
    })
    socket.on('close', () => session?.detach(socket))
  }

  private greet(socket: WebSocket, frame: Frame, host: string): PbxSession | undefined {
    if ('sid' in frame) {
      const known = this.sessions.get(String(frame.sid))
      if (known) known.resume(socket, frame)
      else socket.send(JSON.stringify({ status: 'error', error: 'Invalid session' }))
      return known
    }
    const fault = findFault(frame, helloFields)
    if (fault) this.breach(`hello frame: ${fault}`, frame)
    const session = new PbxSession(this, host)
    this.sessions.set(session.sid, session)
    session.attach(socket)
    session.write({ status: 'ok', sid: session.sid })
    return session
  }

  private parse(line: string): Frame | undefined {
    try {
      const frame: unknown = JSON.parse(line)
      if (isRecord(frame)) return frame
    } catch {}
    this.breach('frame is no JSON record', line)
  }
}

const helloFields = {
  task: oneOf('Main'),
  'socket-id': number,
  useragent: text,
  params: record({ apiVersion: oneOf(2), appId: oneOf('mobile'), clientInfo: anyRecord }),
}
