import { isEmptyRecord } from './frames'
import type { ServerReply } from './types'

// What the exchange answers to a command that it has carried out, where it isn't simply a `response`.

/** Any answer without an `error`; a `response` isn't needed, but it may say no. */
export const byAnyAnswer = ({ response }: ServerReply) => response !== false && response !== null

/** An answer that holds no data. */
export const byEmptyAnswer = ({ response }: ServerReply) => response === undefined

/** A `response` that says so: false, null and 0 are refusals. */
export const byTrue = ({ response }: ServerReply) => !!response

/** A `response` with nothing in it. */
export const byEmptyRecord = ({ response }: ServerReply) => isEmptyRecord(response)
