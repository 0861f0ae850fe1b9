import { isRecord, keepAlive, type DataFrame, type IncomingFrame, type Payload } from './frames'

/** The exchange may send this many frames before it must hear that they have come. */
const MOST_UNANSWERED = 4

/** Numbers the frames of one session in both directions, so that nothing is lost or heard twice when the socket changes. */
export class Numbering {
  private seq = 0
  private ack = 0
  private lastSentAck = 0
  private unackedMessages: DataFrame[] = []
  private hasAskedForMissing = false

  get state() {
    return { ack: this.ack, seq: this.seq }
  }

  /** The next frame to send. It is kept until the exchange says that it has come. */
  next(payload: Payload): DataFrame {
    const frame = { seq: ++this.seq, ack: this.ack, payload }
    this.lastSentAck = this.ack
    this.unackedMessages.push(frame)
    return frame
  }

  /** What a new socket tells first: how far we have heard, and everything that may have been lost. */
  resume() {
    const [oldest] = this.unackedMessages
    this.lastSentAck = this.ack
    return { ack: this.ack, ...(oldest && { seq: oldest.seq, payloads: this.unackedMessages.map(f => f.payload) }) }
  }

  /** Takes a frame in and gives the payloads not heard before. `isMissing` asks for a resume, which repeats what was skipped. */
  receive({ ack, seq, payload, payloads }: IncomingFrame) {
    if (typeof ack === 'number') this.unackedMessages = this.unackedMessages.filter(frame => frame.seq > ack)
    if (typeof seq !== 'number') return { fresh: [], isMissing: false }

    const batch = Array.isArray(payloads) ? payloads : [payload]
    const fresh = batch.slice(Math.max(0, this.ack + 1 - seq)).filter(isRecord)
    const isMissing = seq > this.ack + 1 && !this.hasAskedForMissing
    // Asked once, the exchange has had its chance: from then on its numbers count as they are.
    if (isMissing) this.hasAskedForMissing = true
    else this.ack = Math.max(this.ack, seq + batch.length - 1)
    return { fresh, isMissing }
  }

  /** The bare acknowledgement, when one is due. */
  takeDueAck() {
    if (this.ack - this.lastSentAck <= MOST_UNANSWERED) return undefined
    this.lastSentAck = this.ack
    return { ack: this.ack }
  }

  /** A request that its sender has given up must not be carried out by a later resume. Its number stays in use. */
  withdraw(id: number) {
    for (const frame of this.unackedMessages) {
      if (frame.payload.What === 'request' && frame.payload.id === id) frame.payload = keepAlive
    }
  }
}
