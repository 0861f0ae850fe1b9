import type { TextKey } from '@/texts/keys'
import type { CommandName } from './commandNames'
import type { Kind } from './kinds'

/** Marks a command with the kind of its answer. A symbol never goes over the wire. */
export const reply = Symbol('reply')

/** Marks a command with the test for "it has been carried out". */
export const isDone = Symbol('isDone')

/** Marks a command of somebody who edits: of what can go back, the answer has to hold all, or a save would lose it. */
export const isWhole = Symbol('isWhole')

/** One command for the exchange: its name under the empty key, its fields beside it. */
export interface Command<Reply = unknown> {
  '': CommandName
  [field: string]: unknown
  readonly [reply]?: Kind<Reply>
  /** What the exchange answers when it has done it; any `response` unless a builder says otherwise. */
  readonly [isDone]?: (reply: ServerReply) => boolean
  readonly [isWhole]?: true
}

/** What the exchange sends back. */
export interface ServerReply {
  response?: unknown
  /** A refusal: a code, or a record with more about it. */
  error?: unknown
  /** No answer will come: the device is offline, or the session ended before the exchange answered. */
  noAnswer?: 'offline' | 'lost'
  [field: string]: unknown
}

/** What the sender of a command gets: with `ask` within 25 s in front, with `askPatiently` however late it comes. */
export type Answer<Reply> = { ok: true; data: Reply } | Failure

export interface Failure {
  ok: false
  /** "timeout" also stands for a session that ended before the answer came. */
  reason: 'offline' | 'timeout' | 'refused'
  /** The exchange may have done what it was told all the same: only its answer is missing. */
  mayBeDone?: boolean
  /** The exchange's own words for a refusal. */
  error?: unknown
  /** What came with a refusal that stands inside an answer. */
  details?: unknown
  /** Our own refusal, told in these words. Trying again is of no use: the user has to choose something else. */
  words?: TextKey
}

/** Sends one of the commands that a load is made of. */
export type Ask = <Reply>(command: Command<Reply>) => Promise<Answer<Reply>>

/** One command, or several under one limit. */
export type Work<Reply> = Command<Reply> | ((ask: Ask) => Promise<Answer<Reply>>)

/** The part of a session that `ask` needs; a plain object will do in a test. */
export interface Sender {
  /** Its owner has left it: nobody waits for answers any more. */
  readonly isOver?: boolean
  sendRequest(command: Command, callback: (reply: ServerReply) => void): void
  /** Nobody waits for this command any more: if it has not gone out yet, it never will, and the answer is false. */
  giveUp?(command: Command): boolean
  /** The connection is open, and the exchange has said something on it since then. */
  hasHeardSince?(moment: number): boolean
}

/** The live session of a signed-in account. */
export interface Session extends Sender {
  readonly url: string
  /** The exchange has ended the session: the user has to be logged out. */
  readonly isBye: boolean
  /** The user is changing his own password, which ends the session too: he stays, and signs in again. */
  isChangingPassword?: boolean
  /** Ends the session for good. */
  disconnect(): void
  /** The exchange has made a new session: time to sign in. */
  onconnected?: () => void
  /** The connection was lost. */
  ondisconnect?: () => void
  /** `isBye` has become true. */
  onbye?: () => void
}
