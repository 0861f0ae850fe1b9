import { isEmptyRecord } from './frames'
import type { ServerReply } from './types'

// What the exchange answers to a command that it has carried out, where it isn't simply a `response`.

/** Any answer without an `error`; there may be nothing in its `response`, unless that says no. */
export const byAnyAnswer = ({ response }: ServerReply) => response !== false

/** An answer that holds no data. */
export const byEmptyAnswer = ({ response }: ServerReply) => response === undefined

/** A `response` that says so: false, null and 0 are refusals. */
export const byTrue = ({ response }: ServerReply) => !!response

/** The same, but the answer may do without a `response`. */
export const byTrueOrNone = ({ response }: ServerReply) => response === undefined || !!response

/** A `response` with nothing in it. */
export const byEmptyRecord = ({ response }: ServerReply) => isEmptyRecord(response)
