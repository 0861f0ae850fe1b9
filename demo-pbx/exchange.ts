import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { WebSocketServer } from 'ws'
import { bendReply } from './bendReply'
import { noReply } from './command'
import { commands } from './commands'
import type { Company } from './company/company'
import { Control } from './control'
import { findFault } from './fields'
import { serve } from './services'
import type { PbxSession, Payload, SessionOwner } from './session'
import { welcome } from './welcome'

/** The exchange of one company, at an address of its own. */
export class Exchange implements SessionOwner {
  readonly control = new Control()
  readonly sessions = new Map<string, PbxSession>()
  private readonly http = createServer((request, response) => void serve(this, request, response))
  private readonly sockets = new WebSocketServer({ server: this.http, path: '/ws/' })

  constructor(readonly company: Company) {
    this.sockets.on('connection', (socket, request) => welcome(this, socket, request))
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
    for (const session of this.sessions.values()) session.dropSocket()
    for (const socket of this.sockets.clients) socket.terminate()
  }

  /** Clients that come back must start anew. */
  forgetSessions() {
    this.dropSockets()
    this.sessions.clear()
  }

  /** Signs everybody out, as an administrator can. */
  endSessions() {
    for (const session of this.sessions.values()) session.signOut()
  }

  /** Tells every client to begin a new session when it needs one. */
  leaveSessions() {
    for (const session of this.sessions.values()) session.write({ bye: true })
    this.sessions.clear()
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
    const reply = 'reply' in fault ? fault.reply : this.run(session, name, request)
    return fault.bend ? bendReply(reply, fault.bend) : reply
  }

  private run(session: PbxSession, name: string, { '': _name, ...fields }: Payload) {
    const command = commands.get(name)
    const fault = command ? findFault(fields, command.fields) : 'is unknown'
    if (!command || fault) {
      this.breach(`command "${name}": ${fault}`, fields)
      return { error: 'BAD_REQUEST' }
    }
    const { company } = this
    const person = company.people.find(({ login }) => login === session.login)
    const reply = command.answer({ company, session, host: session.host }, person, fields)
    return reply === noReply ? undefined : (reply ?? { error: 'NOT_AUTHORIZED' })
  }
}
