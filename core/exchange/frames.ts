/** What a numbered frame carries: a request, a response or a notice. */
export interface Payload {
  What?: string
  /** Number of the request that is asked or answered. */
  id?: number
  ''?: unknown
}

export interface DataFrame {
  seq: number
  ack: number
  payload: Payload
}

/** Any frame of the exchange; which fields it has tells what it is. */
export interface IncomingFrame {
  /** The answer to a greeting. */
  status?: string
  error?: unknown
  sid?: string
  /** The exchange wants to see our log. */
  debug?: boolean
  bye?: boolean
  /** Number of the last frame of ours that has arrived. */
  ack?: number
  /** Number of the payload, or of the first of several. */
  seq?: number
  payload?: Payload
  payloads?: Payload[]
}

export const keepAlive: Payload = { '': 'noop' }

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const isEmptyRecord = (value: unknown) => isRecord(value) && !Object.keys(value).length

/** Nothing for a text that is no frame. */
export function readFrame(text: string): IncomingFrame | undefined {
  try {
    const frame: unknown = JSON.parse(text)
    return isRecord(frame) ? frame : undefined
  } catch {
    return undefined
  }
}
