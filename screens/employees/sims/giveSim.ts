import { tell } from '@/core/messages'
import { getSim, upDataSim, type SimOwner } from '@/core/requests/sims'
import { unknownObject } from '@/core/session/checkEntity'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { currentTexts } from '@/texts/table'
import { isSameOwner, modeOf } from './simMode'

/** Somebody else has given the card, or the employee, to another one meanwhile. */
export const alreadyGiven: Failure = { ok: false, reason: 'refused', error: 'ALREADY_GIVEN' }

export const tellAlreadyGiven = () => tell({ icon: { name: 'warning' }, text: currentTexts.WARNING_TEXT_MORE })

/** Gives a card to an owner, "" for none, if it is still where the user has seen it. Nobody may lose a number unnoticed. */
export const giveSim =
  (phone: string, from: SimOwner, to: SimOwner) =>
  async (ask: Ask): Promise<Answer<unknown>> => {
    const newest = await ask(getSim())
    if (!newest.ok) return newest
    const { sims } = newest.data
    const card = sims.find(({ tn }) => tn === phone)
    if (!card) return unknownObject
    const isMoved = ![from, to].some(owner => isSameOwner(owner, card.t))
    const hasOther = modeOf(to) === 'employee' && sims.some(({ tn, t }) => tn !== phone && t === to)
    return isMoved || hasOther ? alreadyGiven : ask(upDataSim(phone, to))
  }
