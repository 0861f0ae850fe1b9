import { byAnyAnswer } from '@/core/exchange/done'
import { list, readOnly, record, text, type Kind, type Of } from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'

/** A login binds the card to that employee, an object makes it a company number, "" switches it off. */
export type SimOwner = string | object

const owner: Kind<SimOwner> = value => (typeof value === 'object' ? value : text(value, () => {}))

const sim = record(
  { tn: text },
  {
    /** As people read it. */
    ftn: text,
    /** A number linked to the card, plain and formatted. */
    abc: text,
    fabc: text,
    t: owner,
    /** Name of the employee who holds the card. */
    rn: text,
  },
)
export type SimRecord = Of<typeof sim>

const sims = record({ sims: readOnly(list(sim)) }, {})

export const getSim = () => ({ '': 'sims', compact: true, [reply]: sims }) satisfies Command

/** Only the cards that no employee holds. */
export const getFreeSim = () => ({ '': 'sims', compact: true, free: true, [reply]: sims }) satisfies Command

export const upDataSim = (tn: string, t: SimOwner): Command => ({
  '': 'setsim',
  compact: true,
  tn,
  t,
  [isDone]: byAnyAnswer,
})
