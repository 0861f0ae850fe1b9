import type { Command, ServerReply } from './types'

export interface PendingRequest {
  command: Command
  callback: (reply: ServerReply) => void
}

const isSignIn = ({ command }: PendingRequest) => command[''] === 'login'

/** The requests that nobody has answered yet. Each callback runs once at most. */
export class RequestBook {
  private reqSeq = 0
  private waiting: PendingRequest[] = []
  private readonly sent = new Map<number, PendingRequest>()

  add(request: PendingRequest) {
    this.waiting.push(request)
  }

  /** Hands out the requests that can go now. Everything waits for a sign-in, without which the exchange refuses it. */
  takeReady(): [id: number, command: Command][] {
    const signIns = this.waiting.filter(isSignIn)
    const ready = signIns.length ? signIns : this.isSigningIn ? [] : this.waiting
    this.waiting = this.waiting.filter(request => !ready.includes(request))
    return ready.map(request => {
      this.sent.set(this.reqSeq, request)
      return [this.reqSeq++, request.command]
    })
  }

  private get isSigningIn() {
    return [...this.sent.values()].some(isSignIn)
  }

  /** Takes out the request with this id, for its answer. */
  take(id: number | undefined) {
    const request = id === undefined ? undefined : this.sent.get(id)
    if (id !== undefined) this.sent.delete(id)
    return request
  }

  /** Forgets a request that nobody waits for any more. Gives the id under which it has been sent, if it has. */
  giveUp(command: Command) {
    this.waiting = this.waiting.filter(request => request.command !== command)
    const [id] = [...this.sent].find(([, request]) => request.command === command) ?? []
    this.take(id)
    return id
  }

  /**
   * The session that they were sent in is gone. Those that never left can still go out in the next one. A new password
   * of the user's own ends the session in place of an answer: its editor is not to take that for a failure.
   */
  loseSent(isChangingPassword: boolean) {
    const lost = [...this.sent.values(), ...this.waiting.filter(isSignIn)]
    this.sent.clear()
    this.waiting = this.waiting.filter(request => !isSignIn(request))
    for (const { command, callback } of lost) {
      if (!isChangingPassword || command[''] !== 'setuserinfo') callback({ noAnswer: 'lost' })
    }
  }

  clear() {
    this.waiting = []
    this.sent.clear()
  }
}
