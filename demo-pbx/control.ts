import { isRecord } from './fields'

/** What the exchange does, instead of answering as usual, when a command comes. */
export interface Fault {
  /** Name of the command; every command without it. */
  command?: string
  /** How often it happens; for ever without it. */
  times?: number
  delayMs?: number
  /** Answers this in place of the true reply, a refusal or nonsense. */
  reply?: unknown
  /** Never answers. */
  silent?: boolean
  /** Loses the socket before the answer; the session stays. */
  dropSocket?: boolean
}

export interface Breach {
  what: string
  frame?: unknown
}

/** The tests' hand on the exchange: what goes wrong on purpose, and what the client did. */
export class Control {
  readonly received: Record<string, unknown>[] = []
  readonly breaches: Breach[] = []
  private faults: Fault[] = []

  add(fault: Fault) {
    this.faults.push({ ...fault })
  }

  clear() {
    this.faults = []
    this.received.length = 0
    this.breaches.length = 0
  }

  /** The newest fault that fits wins; one that has run out of times is forgotten. */
  takeFault(command: string): Fault {
    const fault = this.faults.findLast(item => item.command === undefined || item.command === command)
    if (!fault) return {}
    if (fault.times !== undefined && --fault.times <= 0) this.faults.splice(this.faults.indexOf(fault), 1)
    return fault
  }

  /** Keeps what came in, without the secrets that people type. */
  note(request: Record<string, unknown>) {
    this.received.push(request)
    if (this.received.length > MOST_KEPT) this.received.shift()
  }
}

const MOST_KEPT = 1000

export function isFault(value: unknown): value is Fault {
  return isRecord(value)
}
