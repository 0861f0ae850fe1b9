import { crashLog } from '@/core/analytics/crashLog'
import { getClientInfo, getUserAgent, type ClientInfo } from '@/core/config/clientInfo'
import { appState } from '@/platform/appState'
import { network } from '@/platform/network'
import { ClientLog } from './ClientLog'
import { Connection, type Surroundings } from './Connection'
import { isRecord, keepAlive, readFrame, type IncomingFrame, type Payload } from './frames'
import { Numbering } from './Numbering'
import { RequestBook } from './RequestBook'
import { openSocket } from './socket'
import type { Command, ServerReply, Session } from './types'

interface Device extends Surroundings {
  getClientInfo(): Promise<ClientInfo>
}

/** The client's side of a session with an exchange. It outlives its sockets, until its owner disconnects it. */
export class WS implements Session {
  isBye = false
  isChangingPassword = false
  hasBeenAccepted = false
  onconnected?: () => void
  ondisconnect?: () => void
  onbye?: () => void
  onrequest?: (request: unknown) => unknown
  onmessage?: (payload: Payload) => void

  private readonly log = new ClientLog()
  private readonly requests = new RequestBook()
  private readonly connection: Connection

  /** Names the session to the exchange; kept for as long as the exchange knows it. */
  private sid: string | undefined
  private numbering = new Numbering()
  /** For the next greeting. Some devices take their time over it, so it is gathered while the socket connects. */
  private clientInfo: Promise<ClientInfo>

  constructor(
    readonly url: string,
    private readonly device: Device = { openSocket, network, appState, getClientInfo },
  ) {
    const events = {
      onConnect: (sockId: number) => this.log.add('connect', { sockId, ...this.numbering.state }),
      onOpen: (socketNumber: number) => void this.greet(socketNumber),
      onText: (text: string) => this.handleText(text),
      onClose: () => this.handleClose(),
      onIdle: () => this.send(keepAlive),
    }
    this.clientInfo = device.getClientInfo()
    this.connection = new Connection(url, device, events, this.log)
  }

  get isOver() {
    return this.connection.isOver
  }

  hasHeardSince(moment: number) {
    return (this.connection.heardAt ?? 0) >= moment
  }

  /** The callback runs once at most: with the reply, or to say that none will come. */
  sendRequest(command: Command, callback: (reply: ServerReply) => void) {
    if (this.isOver) return // whoever still asks is about to leave like the owner
    if (this.connection.isOffline) return callback({ noAnswer: 'offline' })

    this.requests.add({ command, callback })
    this.sendReady()
    this.connection.nudge()
  }

  giveUp(command: Command) {
    const id = this.requests.giveUp(command)
    if (id !== undefined) this.numbering.withdraw(id)
    return id !== undefined
  }

  disconnect() {
    this.requests.clear()
    this.connection.end()
  }

  /** Leaves the exchange until there is a new reason to connect: a request, a change of network, the user's return. */
  rest() {
    this.connection.rest()
    this.forgetSession()
  }

  /** The exchange has not signed us in, and may do so in a while: another session begins after a pause. */
  tryAgainLater() {
    this.forgetSession()
    this.connection.replace('refused sign-in')
  }

  /** The exchange signs us in no more: that is its bye. */
  endAccount() {
    this.rest()
    this.handleBye()
  }

  private async greet(socketNumber: number) {
    this.log.add('onopen', { sid: this.sid, sockId: socketNumber, ...this.numbering.state })
    if (this.sid !== undefined) return this.connection.write({ sid: this.sid, ...this.numbering.resume() })

    const clientInfo = await this.clientInfo
    if (socketNumber !== this.connection.socketNumber) return
    this.connection.write({
      task: 'Main',
      'socket-id': socketNumber,
      useragent: getUserAgent(clientInfo),
      params: { apiVersion: 2, appId: 'mobile', clientInfo },
    })
  }

  private handleClose() {
    this.ondisconnect?.()
    // Whether a first connection that failed is tried again is for the owner to say, if there is one who listens.
    return this.hasBeenAccepted || !this.ondisconnect
  }

  private handleText(text: string) {
    const frame = readFrame(text)
    if (!frame) crashLog('WS', 'A frame that is no JSON record')
    else if (frame.bye) this.rest()
    else if (!this.connection.isAccepted) this.handleHelloResponse(frame)
    else if ('seq' in frame || 'ack' in frame) this.receivePayload(frame)
    else this.log.add('unknown frame', Object.keys(frame))
  }

  private handleHelloResponse(frame: IncomingFrame) {
    this.log.add('handle hello response for ', this.connection.socketNumber, this.numbering.state)
    if (frame.status === 'error' || frame.error === 'Invalid session') return this.startAnew()
    if (frame.status !== 'ok') return crashLog('WS', 'An unknown answer to a greeting')

    this.log.isWanted = frame.debug === true
    if (frame.sid !== undefined && this.sid !== undefined) this.forgetSession()
    this.connection.accept()
    this.hasBeenAccepted = true
    if (frame.sid !== undefined) {
      this.sid = frame.sid
      this.onconnected?.()
    }
    this.receivePayload(frame)
    this.sendReady()
  }

  /** The exchange no longer knows the session, or never wanted one. */
  private startAnew() {
    const isForgotten = this.sid !== undefined
    this.forgetSession()
    if (isForgotten) this.connection.replaceNow()
    else this.connection.replace('reconnect timer')
  }

  private forgetSession() {
    this.sid = undefined
    this.numbering = new Numbering()
    this.clientInfo = this.device.getClientInfo()
    this.requests.loseSent(this.isChangingPassword)
  }

  private receivePayload(frame: IncomingFrame) {
    const { fresh, isMissing } = this.numbering.receive(frame)
    for (const payload of fresh) this.processPayload(payload)
    if (isMissing) {
      crashLog('WS', 'Frames of the exchange are missing')
      this.connection.replace('missing frames')
    } else if (this.connection.isAccepted) {
      const ack = this.numbering.takeDueAck()
      if (ack) this.connection.write(ack)
    }
  }

  private processPayload(payload: Payload) {
    try {
      if (payload.What === 'request') this.answerRequest(payload)
      else if (payload.What === 'response') this.handleResponse(payload)
      else if (payload.What === 'bye') this.handleBye()
      else this.onmessage?.(payload)
    } catch (error) {
      // A fault in one callback must not cost the answers that came with it.
      crashLog('WS', error)
    }
  }

  private answerRequest({ id, '': request }: Payload) {
    if (this.onrequest) this.send({ What: 'response', id, '': this.onrequest(request) })
  }

  private handleResponse({ id, '': reply }: Payload) {
    const request = this.requests.take(id)
    if (!request) return
    const answer: ServerReply = isRecord(reply) ? reply : { error: 'EMPTY_REPLY' }
    request.callback(answer)
    if (request.command[''] === 'login' && !answer.error) this.sendReady()
  }

  /** Changing the own password ends the session too, but then the editor that did it signs in again. */
  private handleBye() {
    this.connection.isResting = true
    this.isBye = !this.isChangingPassword
    if (this.isBye) this.onbye?.()
  }

  private sendReady() {
    if (!this.connection.isAccepted) return
    for (const [id, command] of this.requests.takeReady()) {
      this.send({ What: 'request', id, '': command })
      this.connection.expectAnswer()
    }
  }

  private send(payload: Payload) {
    if (this.connection.isAccepted) this.connection.write(this.numbering.next(payload))
  }
}
