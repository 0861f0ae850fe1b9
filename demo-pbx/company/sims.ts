import type { Company } from './company'
import type { Person } from './people'
import { formatPhone } from './phones'

/** A login, "" for a card that is switched off, an empty record for a number of the whole company. */
export type SimOwner = string | Record<string, never>

export interface SimCard {
  number: string
  owner: SimOwner
  /** A company number that leads to the card. */
  linked: string | undefined
}

/** Every second card is somebody's; the others serve the company or are switched off. */
export function makeSims(count: number, people: Person[]): SimCard[] {
  return Array.from({ length: count }, (_, index) => {
    const holder = people[index < 2 ? index : index / 2 + 1]?.login
    const free = index % 4 === 3 ? {} : ''
    return {
      number: String(79010000200 + index),
      owner: index < 2 || index % 2 === 0 ? (holder ?? free) : free,
      linked: index % 3 === 1 ? String(74950000300 + index) : undefined,
    }
  })
}

export function describeSims({ sims, people }: Company, onlyFree = false) {
  const names = new Map(people.map(({ login, name }) => [login, name]))
  return sims
    .filter(({ owner }) => !onlyFree || typeof owner !== 'string' || owner === '')
    .map(({ number, owner, linked }) => ({
      tn: number,
      ftn: formatPhone(number),
      t: owner,
      rn: typeof owner === 'string' ? names.get(owner) : undefined,
      abc: linked,
      fabc: linked && formatPhone(linked),
    }))
}

/** The linked numbers by card, as the sign-in tells them. */
export function describeSubscribers({ sims }: Company) {
  const linked = sims.flatMap(({ number, linked: abc }) => (abc ? [[number, { abc, fabc: formatPhone(abc) }]] : []))
  return Object.fromEntries(linked) as Record<string, { abc: string; fabc: string }>
}

/** A card that serves the whole company is one of its numbers, too. */
export function giveSim(company: Company, card: SimCard, owner: SimOwner) {
  const wasCompanys = typeof card.owner !== 'string'
  card.owner = owner
  const isCompanys = typeof owner !== 'string'
  if (isCompanys && !wasCompanys) addSimNumber(company, card)
  if (wasCompanys && !isCompanys) company.numbers = company.numbers.filter(({ number }) => number !== card.number)
}

export function addSimNumber({ numbers }: Pick<Company, 'numbers'>, { number, linked }: SimCard) {
  const routing = { type: 'hangup', greeting: 'greeting_offtime', custom: false }
  numbers.push({ number, name: undefined, foreign: false, linked, routing })
}
