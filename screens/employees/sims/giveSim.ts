import { getSim, upDataSim, type SimOwner } from '@/core/requests/sims'
import { unknownObject } from '@/core/session/checkEntity'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { isSameOwner } from './simMode'

/** Somebody else has given the card, or the employee, to another one meanwhile. */
export const alreadyGiven: Failure = { ok: false, reason: 'refused', error: 'ALREADY_GIVEN' }

/** Gives a card to an owner, if it is still where the user has seen it. Nobody may lose a number unnoticed. */
export const giveSim =
  (phone: string, from: SimOwner, to: SimOwner) =>
  async (ask: Ask): Promise<Answer<unknown>> => {
    const newest = await ask(getSim())
    if (!newest.ok) return newest
    const { sims = [] } = newest.data ?? {}
    const card = sims.find(({ tn }) => tn === phone)
    if (!card) return unknownObject
    const isMoved = ![from, to].some(owner => isSameOwner(owner, card.t))
    const hasOther = typeof to === 'string' && sims.some(({ tn, t }) => tn !== phone && t === to)
    return isMoved || hasOther ? alreadyGiven : ask(upDataSim(phone, to))
  }
