import type { Company } from './company/company'
import type { Person } from './company/people'
import type { Exchange } from './exchange'
import { findFault, type Checked, type Fields } from './fields'

export type Reply = Record<string, unknown>

/** Who asks, and where. */
export interface Caller {
  company: Company
  exchange: Exchange
  /** The person signed in on this session. */
  person: Person
}

/** A command before anyone has signed in. */
export interface Visitor extends Omit<Caller, 'person'> {
  signIn(login: string): void
}

export interface Command {
  fields: Fields
  needsSignIn: boolean
  answer(caller: Caller & Visitor, request: Record<string, unknown>): Reply
}

/** A command of somebody who has signed in. Its fields are checked before the answer is made. */
export function command<F extends Fields>(fields: F, answer: (caller: Caller, request: Checked<F>) => Reply): Command {
  return { fields, needsSignIn: true, answer: (caller, request) => answer(caller, request as Checked<F>) }
}

export function openCommand<F extends Fields>(
  fields: F,
  answer: (visitor: Visitor, request: Checked<F>) => Reply,
): Command {
  return { fields, needsSignIn: false, answer: (visitor, request) => answer(visitor, request as Checked<F>) }
}

export function findRequestFault(command: Command, { '': _name, ...fields }: Record<string, unknown>) {
  return findFault(fields, command.fields)
}
