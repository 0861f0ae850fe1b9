import { byAnyAnswer } from '@/core/session/done'
import { isDone, lists, type Command } from '@/core/session/types'

/** A login binds the card to that employee, an object makes it a company number, "" switches it off. */
export type SimOwner = string | object

export interface SimRecord {
  tn: string
  ftn: string
  /** A number linked to the card, plain and formatted. */
  abc?: string
  fabc?: string
  t?: SimOwner
  /** Name of the employee who holds the card. */
  rn?: string
}

export function getSim(): Command<{ sims?: SimRecord[] }> {
  return { '': 'sims', compact: true, [lists]: ['sims'] }
}

/** Only the cards that no employee holds. */
export function getFreeSim(): Command<{ sims?: SimRecord[] }> {
  return { '': 'sims', compact: true, free: true, [lists]: ['sims'] }
}

export function upDataSim(tn: string, t: SimOwner): Command<{ error?: unknown } | undefined> {
  return { '': 'setsim', compact: true, tn, t, [isDone]: byAnyAnswer }
}
