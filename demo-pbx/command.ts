import type { Company } from './company/company'
import type { Person } from './company/people'
import type { Checked, Fields } from './fields'
import type { PbxSession } from './session'

export type Reply = Record<string, unknown>

/** The client waits in vain. */
export const noReply: Reply = {}

/** Somebody who may not have signed in yet. */
export interface Visitor {
  company: Company
  session: PbxSession
  /** Address of the exchange as this client knows it. */
  host: string
}

export interface Caller extends Visitor {
  person: Person
}

/** Answers nothing when the request needs somebody signed in and nobody is. */
export interface Command {
  fields: Fields
  answer(visitor: Visitor, person: Person | undefined, request: Record<string, unknown>): Reply | undefined
}

/** A command for people who have signed in. Its fields are checked before the answer is made. */
export function command<F extends Fields>(fields: F, answer: (caller: Caller, request: Checked<F>) => Reply): Command {
  return {
    fields,
    answer: (visitor, person, request) => person && answer({ ...visitor, person }, request as Checked<F>),
  }
}

/** A command that only administrators may give. */
export function adminCommand<F extends Fields>(fields: F, answer: (caller: Caller, request: Checked<F>) => Reply) {
  return command(fields, (caller, request) =>
    caller.person.role === 'a' ? answer(caller, request) : { error: 'FORBIDDEN' },
  )
}

export function openCommand<F extends Fields>(
  fields: F,
  answer: (visitor: Visitor, request: Checked<F>) => Reply,
): Command {
  return { fields, answer: (visitor, _person, request) => answer(visitor, request as Checked<F>) }
}
