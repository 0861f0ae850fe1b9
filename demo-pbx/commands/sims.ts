/*
 * Two commands work on the company's SIM cards: one lists them, the other hands a card to an
 * owner. The second looks up the card and the owner first, then looks for another card of the same
 * owner, and calls giveSim last, so a refused request changes nothing.
 */
import { adminCommand, command, type Command } from '../command'
import { UNKNOWN_OBJECT } from '../company/references'
import { describeSims, giveSim } from '../company/sims'
import { either, maybe, oneOf, record, text } from '../fields'

export const sims: Record<string, Command> = {
  sims: command({ compact: oneOf(true), free: maybe(oneOf(true)) }, ({ company }, { free }) => ({
    response: { sims: describeSims(company, free) },
  })),

  // A card that has changed hands is confirmed by an answer without a "response".
  setsim: adminCommand(
    { compact: oneOf(true), tn: text, t: either(text, record({})) },
    ({ company }, { tn, t: owner }) => {
      const card = company.sims.find(({ number }) => number === tn)
      // An owner that comes as an object is accepted without a lookup, while a login has to belong
      // to one of the company's people.
      const isKnown = typeof owner !== 'string' || owner === '' || company.people.some(({ login }) => login === owner)
      if (!card || !isKnown) return { response: { error: UNKNOWN_OBJECT } }
      // Leaving out the card itself lets its present owner be set again without an error.
      const hasOther = owner !== '' && company.sims.some(other => other !== card && other.owner === owner)
      if (hasOther) return { response: { error: 'acc_has_sim' } }
      giveSim(company, card, owner)
      return {}
    },
  ),
}
