import { isRecord } from '../frames'
import type { Socket, SocketEvents } from '../socket'

type Json = Record<string, unknown>

/** An exchange in memory that judges its client: what goes against the protocol is kept in `breaches`. */
export class FakeExchange {
  readonly breaches: string[] = []
  readonly sessions = new Map<string, FakeSession>()
  readonly sockets: FakeSocket[] = []
  /** The commands carried out, in order. */
  readonly done: Json[] = []

  /** Milliseconds on the way, each way. */
  latency = 10
  isRefusing = false
  /** Answers each first greeting with an error. */
  isFull = false
  /** Accepts each greeting and closes the socket. */
  isHangingUp = false
  /** Lets sockets open and never says a word on them. */
  isSilent = false
  /** Closes the socket after so many more frames, in either direction. */
  framesLeft = Infinity
  reply: (request: Json) => unknown = request => (request[''] === 'login' ? { r: 'a' } : { response: request.n ?? {} })

  readonly openSocket = (_url: string, events: SocketEvents): Socket => {
    if (this.openSockets.length) this.breaches.push('two sockets at once')
    const socket = new FakeSocket(this, events)
    this.sockets.push(socket)
    return socket
  }

  get openSockets() {
    return this.sockets.filter(socket => !socket.isClosed)
  }

  get socket() {
    return this.openSockets[0]
  }

  /** The session that the client is in. */
  get session() {
    const session = this.socket?.session
    if (!session) throw new Error('Nobody is connected')
    return session
  }

  cut() {
    this.socket?.closeFromHere()
  }

  /** The open socket is dead and does not know it, as after sleep or a change of network. */
  numb() {
    if (this.socket) this.socket.isDead = true
  }

  /** Clients that come back must start anew. */
  forgetSessions() {
    this.sessions.clear()
    this.cut()
  }

  take(socket: FakeSocket, frame: Json) {
    if (socket.session) return socket.session.take(frame)
    this.greet(socket, frame)
    if (this.isHangingUp) setTimeout(() => socket.closeFromHere(), 2 * this.latency)
  }

  private greet(socket: FakeSocket, frame: Json) {
    if (!('sid' in frame)) {
      if (frame.task !== 'Main') return this.breaches.push(`data before a greeting: ${JSON.stringify(frame)}`)
      if (this.isFull) return socket.say({ status: 'error' })
      socket.session = new FakeSession(this, String(this.sockets.length), socket)
      this.sessions.set(socket.session.sid, socket.session)
      return socket.say({ status: 'ok', sid: socket.session.sid })
    }
    socket.session = this.sessions.get(String(frame.sid))
    if (socket.session) socket.session.resume(socket, frame)
    else socket.say({ status: 'error', error: 'Invalid session' })
  }
}

export class FakeSocket implements Socket {
  isClosed = false
  isDead: boolean
  session: FakeSession | undefined
  readonly heard: Json[] = []
  private busyUntil = 0

  constructor(
    private readonly exchange: FakeExchange,
    private readonly events: SocketEvents,
  ) {
    this.isDead = exchange.isSilent
    setTimeout(() => {
      if (exchange.isRefusing) this.closeFromHere()
      else if (!this.isClosed) events.onOpen()
    }, exchange.latency)
  }

  send(text: string) {
    this.onTheWay(() => {
      const frame = JSON.parse(text)
      this.heard.push(frame)
      this.exchange.take(this, frame)
    })
  }

  say(frame: unknown) {
    const text = typeof frame === 'string' ? frame : JSON.stringify(frame)
    this.onTheWay(() => this.events.onText(text))
  }

  /** The client closes; late events of the old socket still come, as they do on a phone. */
  close() {
    if (this.isClosed) return
    this.isClosed = true
    setTimeout(() => this.events.onClose(), this.exchange.latency)
  }

  closeFromHere() {
    if (this.isClosed) return
    this.isClosed = true
    this.events.onClose()
  }

  /** Frames arrive in their order, however the latency changes. */
  private onTheWay(arrive: () => void) {
    this.busyUntil = Math.max(this.busyUntil, Date.now() + this.exchange.latency)
    setTimeout(() => {
      if (this.isClosed || this.isDead) return
      arrive()
      if (--this.exchange.framesLeft > 0) return
      this.exchange.framesLeft = Infinity
      this.closeFromHere()
    }, this.busyUntil - Date.now())
  }
}

class FakeSession {
  private received = 0
  private sent = 0
  private unacked: Json[] = []
  private isSignedIn = false

  constructor(
    private readonly exchange: FakeExchange,
    readonly sid: string,
    public socket: FakeSocket,
  ) {}

  resume(socket: FakeSocket, frame: Json) {
    this.socket = socket
    this.takeAck(frame)
    const repeated = this.unacked.length && { seq: this.sent - this.unacked.length + 1, payloads: this.unacked }
    socket.say({ status: 'ok', ack: this.received, ...repeated })
    // The answers follow in the same burst.
    if (Array.isArray(frame.payloads)) this.takePayloads(Number(frame.seq), frame.payloads)
  }

  take(frame: Json) {
    this.takeAck(frame)
    if (frame.seq === undefined) return
    if (frame.seq !== this.received + 1) this.exchange.breaches.push(`frame ${frame.seq} follows ${this.received}`)
    this.takePayloads(Number(frame.seq), [frame.payload])
  }

  send(payload: Json) {
    this.unacked.push(payload)
    this.socket.say({ ack: this.received, seq: ++this.sent, payload })
  }

  /** Leaves a number out, as a faulty exchange might. */
  skipNumber() {
    this.sent++
    this.unacked = []
  }

  private takeAck({ ack }: Json) {
    if (typeof ack !== 'number' || ack > this.sent) this.exchange.breaches.push(`acknowledged ${ack} of ${this.sent}`)
    this.unacked = this.unacked.slice(Math.max(0, this.unacked.length - (this.sent - Number(ack))))
  }

  private takePayloads(first: number, payloads: unknown[]) {
    if (first > this.received + 1) this.exchange.breaches.push(`frame ${first} follows ${this.received}`)
    for (const payload of payloads.slice(Math.max(0, this.received + 1 - first))) {
      this.received++
      if (isRecord(payload) && payload.What === 'request') this.answer(payload)
    }
  }

  private answer({ id, '': request }: Json) {
    if (!isRecord(request)) return
    if (request[''] !== 'login' && !this.isSignedIn) this.exchange.breaches.push(`${request['']} before the sign-in`)
    this.exchange.done.push(request)
    const reply = this.exchange.reply(request)
    if (reply === undefined) return
    if (request[''] === 'login') this.isSignedIn = !(isRecord(reply) && reply.error)
    this.send({ What: 'response', id, '': reply })
  }
}
