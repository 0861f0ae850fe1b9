/** What the exchange does, instead of answering as usual, when a command comes. */
export interface Fault {
  /** Name of the command, or "hello" for the first frame on a socket; everything without it. */
  command?: string
  /** How often it happens; for ever without it. */
  times?: number
  delayMs?: number
  /** Answered in place of the true reply: a refusal, or nonsense. */
  reply?: unknown
  /** Changes one value of the true answer: `{ "field": "users.0.n", "to": {} }`; without `to` it is left out. */
  bend?: Bend
  /** Sent in place of a whole frame. */
  frame?: string
  /** Never answers. */
  silent?: boolean
  /** Loses the socket before the answer; the session stays. */
  dropSocket?: boolean
}

export interface Bend {
  /** The way to it from the `response`, with points between the names and places. */
  field: string
  to?: unknown
}

export interface Breach {
  what: string
  frame?: unknown
}

const MOST_KEPT = 1000
const secrets = ['password', 'pwd', 'qrtoken', 'authtoken', 'sipPass']

/** The tests' hand on the exchange: what goes wrong on purpose, and what the client did. */
export class Control {
  readonly received: Record<string, unknown>[] = []
  readonly breaches: Breach[] = []
  readonly metrics: unknown[] = []
  readonly surveys: unknown[] = []
  private faults: Fault[] = []

  add(fault: Fault) {
    this.faults.push({ ...fault })
  }

  clear() {
    this.faults = []
    for (const list of [this.received, this.breaches, this.metrics, this.surveys]) list.length = 0
  }

  /** The newest fault that fits wins; one that has run out of times is forgotten. */
  takeFault(command: string): Fault {
    const fault = this.faults.findLast(item => item.command === undefined || item.command === command)
    if (fault?.times !== undefined && --fault.times <= 0) this.faults.splice(this.faults.indexOf(fault), 1)
    return fault ?? {}
  }

  note(request: Record<string, unknown>) {
    const shown = Object.entries(request).filter(([name]) => !secrets.includes(name))
    this.received.push(Object.fromEntries(shown))
    if (this.received.length > MOST_KEPT) this.received.shift()
  }
}
