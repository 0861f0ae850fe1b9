import { refuseWith } from '@/core/company/checkChosen'
import type { Answer, Ask } from '@/core/exchange/types'
import { getSim, upDataSim, type SimOwner, type SimRecord } from '@/core/requests/sims'
import { isSameOwner, modeOf } from './simMode'

/** Somebody else has given the card, or the employee, to another one meanwhile. */
export const alreadyGiven = refuseWith('WARNING_TEXT_MORE')
export const cardGone = refuseWith('SIM_NOT_AVAILABLE')

/**
 * Nobody may lose a number unnoticed: a card is given only when the user has seen each one that changes hands with it
 * where it is by now. Without a card its new holder loses the one that he has.
 */
export async function lookAtCards(
  ask: Ask,
  card: string,
  to: SimOwner,
  isSeen: (card: SimRecord) => boolean,
): Promise<Answer<unknown>> {
  const newest = await ask(getSim())
  if (!newest.ok) return newest
  const { sims } = newest.data
  if (card && !sims.some(({ tn }) => tn === card)) return cardGone
  const changing = sims.filter(({ tn, t }) =>
    tn === card ? !isSameOwner(t, to) : modeOf(to) === 'employee' && isSameOwner(t, to),
  )
  return changing.every(isSeen) ? newest : alreadyGiven
}

/** Gives a card to another owner, "" for none. */
export const giveSim =
  (phone: string, from: SimOwner, to: SimOwner) =>
  async (ask: Ask): Promise<Answer<unknown>> => {
    const looked = await lookAtCards(ask, phone, to, ({ tn, t }) => tn === phone && isSameOwner(t, from))
    return looked.ok ? ask(upDataSim(phone, to)) : looked
  }
