import type { SimOwner, SimRecord } from '@/core/requests/sims'
import { maskPhone, readablePhone } from '@/core/utils/phones'

export type SimMode = 'employee' | 'company' | 'off'

type Owner = SimOwner | null | undefined

/** Whom a card serves: a login names its holder, "" nobody, and anything else the whole company. */
export function modeOf(owner: Owner): SimMode {
  if (typeof owner !== 'string') return 'company'
  return owner ? 'employee' : 'off'
}

export const isSameOwner = (one: Owner, other: Owner) =>
  modeOf(one) === 'company' ? modeOf(other) === 'company' : one === other

/** The card's own number, as people read it. */
export const cardNumber = ({ tn, ftn }: Pick<SimRecord, 'tn' | 'ftn'>) => ftn || readablePhone(tn)

/** The number that leads to the card, as people read it. */
export const linkedNumber = ({ abc, fabc }: Pick<SimRecord, 'abc' | 'fabc'>) => fabc || abc

/** Searches by digits; a text without any finds everything. */
export const hasDigits = (number: string, search: string) => maskPhone(number).includes(maskPhone(search))
