import { requestTimeout } from '@/core/config/constants'
import type { AppActivity } from '@/platform/appState'
import type { Network, NetworkState } from '@/platform/network/types'
import { Backoff } from './Backoff'
import type { ClientLog } from './ClientLog'
import type { OpenSocket, Socket } from './socket'
import { Timer } from './Timer'

const KEEP_ALIVE_MS = 60_000
/** Leaves a command time to be repeated on another socket before its sender gives up. */
const SILENCE_MS = 10_000
/** An exchange that accepts us and hangs up sooner than this has not really accepted us. */
const STEADY_MS = 3_000

/** What a connection needs of the device. */
export interface Surroundings {
  openSocket: OpenSocket
  network: Pick<Network, 'subscribe'>
  appState: { readonly current: AppActivity; subscribe(listener: (state: AppActivity) => void): () => void }
}

export interface ConnectionEvents {
  /** A socket is about to be made. */
  onConnect(socketNumber: number): void
  /** A socket is open and wants to be greeted. */
  onOpen(socketNumber: number): void
  onText(text: string): void
  /** The socket was closed from outside. Answers whether to connect again. */
  onClose(): boolean
  /** Nothing has been written for a while. */
  onIdle(): void
}

/** Keeps one socket to the exchange open, never two, whenever the app is in front and the device online. */
export class Connection {
  /** The exchange has accepted the greeting on this socket: data may flow. */
  isAccepted = false
  isOver = false
  /** Once this socket is gone, only a new reason connects again. */
  isResting = false
  socketNumber = -1
  /** When the exchange last said something on the socket that is open. */
  heardAt: number | undefined

  private socket: Socket | undefined
  private netInfo: NetworkState | undefined
  private appState: AppActivity
  private leftAt = 0

  private readonly backoff = new Backoff()
  private readonly reconnectTimer = new Timer()
  private readonly silenceTimer = new Timer()
  private readonly steadyTimer = new Timer()
  private readonly keepAliveTimer = new Timer()
  private readonly subscriptions: (() => void)[]

  constructor(
    private readonly url: string,
    private readonly around: Surroundings,
    private readonly events: ConnectionEvents,
    private readonly log: ClientLog,
  ) {
    this.appState = around.appState.current
    this.subscriptions = [
      around.network.subscribe(state => this.handleConnection(state)),
      around.appState.subscribe(state => this.handleAppStateChange(state)),
    ]
  }

  /** Before the first report nobody knows, and what is sent waits. */
  get isOffline() {
    return this.netInfo?.isConnected === false
  }

  write(frame: object) {
    if (!this.socket) return
    this.socket.send(JSON.stringify({ ...frame, ...this.log.take() }))
    this.keepAliveTimer.set(KEEP_ALIVE_MS, () => this.events.onIdle())
  }

  /**
   * After sleep or a change of network a socket can be dead and still say that it is open.
   * One that brings nothing at all although an answer is due is replaced.
   */
  expectAnswer() {
    if (!this.silenceTimer.isSet) this.silenceTimer.set(SILENCE_MS, () => this.replace('silence'))
  }

  accept() {
    this.isAccepted = true
    this.silenceTimer.clear()
    this.steadyTimer.set(STEADY_MS, () => this.backoff.reset())
  }

  /** Gives this socket up for another one, after a pause if there have been failures. */
  replace(reason: string) {
    this.drop()
    this.reconnect(reason)
  }

  /** The same without a pause: the exchange has answered, and wants to hear something else. */
  replaceNow() {
    this.drop()
    this.connect()
  }

  rest() {
    this.isResting = true
    this.drop()
  }

  /** Somebody wants something of the exchange: no time to rest, or to wait for the next try. */
  nudge() {
    if (this.isResting) this.wake('request')
    else if (this.reconnectTimer.isSet) this.connect()
  }

  /** There is a new reason to connect: earlier failures don't count. */
  wake(reason: string, ...details: unknown[]) {
    this.isResting = false
    this.backoff.reset()
    if (this.socket) return
    this.log.add(`connect called from ${reason}`, ...details)
    this.connect()
  }

  end() {
    this.isOver = true
    this.subscriptions.forEach(unsubscribe => unsubscribe())
    this.drop()
  }

  private handleConnection(state: NetworkState) {
    const before = this.netInfo
    this.log.add('netinfo!!!!', before)
    if (state.isConnected === null) return

    this.netInfo = state
    if (!state.isConnected) this.drop()
    else if (!before?.isConnected) this.wake('network')
    else if (isOtherNetwork(before, state)) this.replace('other network')
  }

  private handleAppStateChange(next: AppActivity) {
    const before = this.appState
    this.appState = next
    if (before === 'active' && next !== 'active') this.leftAt = Date.now()
    if (before === 'active' || next !== 'active') return

    // A sleeping app sends no keep-alives, so the exchange may have given up the socket. The clock may have been set back.
    const away = Date.now() - this.leftAt
    if (away < 0 || away > KEEP_ALIVE_MS) this.drop()
    this.wake('state change nextAppState ', next)
  }

  private reconnect(reason: string) {
    this.log.add(`connect called from ${reason}`)
    const delay = this.backoff.next()
    if (delay === 0) this.connect()
    else this.reconnectTimer.set(delay, () => this.connect())
  }

  private connect() {
    const isWanted = this.netInfo?.isConnected && this.appState === 'active' && !this.isResting && !this.isOver
    if (!isWanted || this.socket) return

    this.reconnectTimer.clear()
    const number = ++this.socketNumber
    this.events.onConnect(number)
    const isCurrent = () => this.socket === socket // one that was replaced may still have something to say
    const socket: Socket = this.around.openSocket(this.url, {
      onOpen: () => {
        this.log.add('onopen for ', number)
        if (isCurrent()) this.events.onOpen(number)
      },
      onText: text => isCurrent() && this.handleText(text),
      onClose: () => isCurrent() && this.handleClose(),
    })
    this.socket = socket
    this.silenceTimer.set(requestTimeout, () => this.replace('silence'))
  }

  private handleText(text: string) {
    this.heardAt = Date.now()
    if (this.isAccepted) this.silenceTimer.clear()
    this.events.onText(text)
  }

  private handleClose() {
    this.drop()
    if (this.events.onClose()) this.reconnect('onclose')
  }

  private drop() {
    const { socket } = this
    this.socket = undefined
    this.isAccepted = false
    this.heardAt = undefined
    for (const timer of [this.reconnectTimer, this.silenceTimer, this.steadyTimer, this.keepAliveTimer]) timer.clear()
    socket?.close()
  }
}

function isOtherNetwork(before: NetworkState, now: NetworkState) {
  return before.type !== now.type && before.type !== 'unknown' && now.type !== 'unknown'
}
