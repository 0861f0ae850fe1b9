import { randomUUID } from 'node:crypto'
import type { WebSocket } from 'ws'
import { anyRecord, findFault, isRecord, listOf, maybe, number, text } from './fields'

export type Payload = Record<string, unknown>
export type Frame = Record<string, unknown>

/** What a session needs of the exchange it belongs to. */
export interface SessionOwner {
  /** Answers one command; nothing means that the client waits in vain. */
  answer(session: PbxSession, request: Payload): Promise<unknown>
  /** Notes what the client did against the protocol. */
  breach(what: string, frame?: unknown): void
}

const ACK_GRACE_MS = 5000
/** The client may leave four frames unanswered; the fifth must be acknowledged. */
const MOST_UNACKED = 4

/** One session of a client. It outlives its sockets until the client says bye or the exchange forgets it. */
export class PbxSession {
  readonly sid = randomUUID()
  /** Login name of the person who signed in on this session. */
  login: string | undefined

  private socket: WebSocket | undefined
  /** Number of the last data frame taken from the client. */
  private received = 0
  /** Number of the last payload sent to the client. */
  private sent = 0
  /** Sent and not yet acknowledged, oldest first; the last one has the number `sent`. */
  private unacked: Payload[] = []
  private outbox: Payload[] = []
  private lastRequestId = -1
  private ackTimer: NodeJS.Timeout | undefined

  constructor(
    private readonly owner: SessionOwner,
    /** Address of the exchange as the client knows it. */
    readonly host: string,
  ) {}

  /** The session speaks through this socket from now on. */
  attach(socket: WebSocket) {
    if (this.socket !== socket) this.socket?.close()
    this.socket = socket
  }

  detach(socket: WebSocket) {
    if (this.socket !== socket) return
    this.socket = undefined
    this.stopExpectingAck()
  }

  get connected() {
    return this.socket !== undefined
  }

  /** Takes the session up again on a new socket: hears what was lost and repeats what was not acknowledged. */
  resume(socket: WebSocket, frame: Frame) {
    this.attach(socket)
    const fault = findFault(frame, resumeFields)
    if (fault) this.owner.breach(`resume frame: ${fault}`, frame)
    this.takeAck(frame)
    if (Array.isArray(frame.payloads)) this.takePayloads(frame, frame.payloads)
    this.write({ status: 'ok', ...this.unackedFrame() })
    this.expectAck()
  }

  take(frame: Frame) {
    const isAck = !('payload' in frame) && !('seq' in frame)
    const fault = findFault(frame, isAck ? ackFields : dataFields)
    if (fault) return this.owner.breach(`${isAck ? 'acknowledgement' : 'data frame'}: ${fault}`, frame)
    this.takeAck(frame)
    if (isAck) return
    if (Number(frame.seq) <= this.received) this.owner.breach(`data frame ${frame.seq} came twice`, frame)
    this.takePayloads(frame, [frame.payload])
  }

  /** Payloads of one turn of the loop leave together in one frame. */
  send(payload: Payload) {
    if (this.outbox.push(payload) === 1) setImmediate(() => this.flush())
  }

  /** Tells the client that nobody is signed in any more. */
  signOut() {
    this.login = undefined
    this.send({ What: 'bye' })
  }

  write(frame: Frame) {
    this.socket?.send(JSON.stringify(frame))
  }

  writeText(line: string) {
    this.socket?.send(line)
  }

  dropSocket() {
    const { socket } = this
    socket?.terminate()
    if (socket) this.detach(socket)
  }

  private flush() {
    const batch = this.outbox.splice(0)
    const first = this.sent + 1
    this.sent += batch.length
    this.unacked.push(...batch)
    const content = batch.length === 1 ? { payload: batch[0] } : { payloads: batch }
    this.write({ ack: this.received, seq: first, ...content })
    this.expectAck()
  }

  private unackedFrame(): Frame {
    const content = this.unacked.length ? { seq: this.sent - this.unacked.length + 1, payloads: this.unacked } : {}
    return { ack: this.received, ...content }
  }

  private takeAck(frame: Frame) {
    const ack = Number(frame.ack)
    const lastAcked = this.sent - this.unacked.length
    if (ack > this.sent) this.owner.breach(`acknowledged ${ack}, but only ${this.sent} were sent`, frame)
    if (ack < lastAcked) this.owner.breach(`acknowledged ${ack} after ${lastAcked}`, frame)
    if (ack > lastAcked) this.unacked.splice(0, ack - lastAcked)
    if (this.unacked.length <= MOST_UNACKED) this.stopExpectingAck()
  }

  private expectAck() {
    if (this.unacked.length <= MOST_UNACKED || this.ackTimer || !this.connected) return
    this.ackTimer = setTimeout(() => {
      this.ackTimer = undefined
      this.owner.breach(`${this.unacked.length} frames were never acknowledged`)
    }, ACK_GRACE_MS)
  }

  private stopExpectingAck() {
    clearTimeout(this.ackTimer)
    this.ackTimer = undefined
  }

  private takePayloads(frame: Frame, payloads: unknown[]) {
    const first = Number(frame.seq)
    if (first > this.received + 1) this.owner.breach(`data frame ${first} follows ${this.received}`, frame)
    payloads.forEach((payload, index) => {
      if (first + index <= this.received) return
      this.received = first + index
      this.takePayload(payload)
    })
  }

  private takePayload(payload: unknown) {
    if (!isRecord(payload)) return this.owner.breach('payload is no record', payload)
    if (payload[''] === 'noop' && !('What' in payload)) return
    const request = payload['']
    if (payload.What !== 'request' || !isRecord(request)) return this.owner.breach('unknown payload', payload)
    const id = Number(payload.id)
    if (!Number.isInteger(id) || id <= this.lastRequestId)
      this.owner.breach(`request id ${payload.id} is not new`, payload)
    this.lastRequestId = id
    void this.owner.answer(this, request).then(reply => {
      if (reply !== undefined) this.send({ What: 'response', id, '': reply })
    })
  }
}

const clientLog = maybe(listOf(listOf((entry): entry is unknown => true)))
const ackFields = { ack: number, debug: clientLog }
const dataFields = { seq: number, ack: number, payload: anyRecord, debug: clientLog }
const resumeFields = {
  sid: text,
  ack: number,
  seq: maybe(number),
  payloads: maybe(listOf(anyRecord)),
  debug: clientLog,
}
