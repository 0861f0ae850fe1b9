import type { Person } from './people'
import { formatPhone } from './phones'
import type { Random } from './random'

export interface CompanyNumber {
  number: string
  /** Name that the company gave it. */
  name: string | undefined
  /** "a" around the clock, "s" by schedule, "" switched off. */
  mode: 'a' | 's' | ''
  /** Another operator's number. */
  foreign: boolean
}

export interface SimCard {
  number: string
  /** Login of the holder, "" when switched off, an empty record for a number of the whole company. */
  owner: string | Record<string, never>
}

const names = ['Офис', 'Горячая линия', undefined, 'Website', 'Delivery', undefined]

export function makeNumbers(count: number, random: Random): CompanyNumber[] {
  return Array.from({ length: count }, (_, index) => ({
    number: String(74990000100 + index),
    name: names[index],
    mode: index < 2 ? 'a' : random.pick(['a', 's', 's', '']),
    foreign: index % 5 === 4,
  }))
}

/** Numbers of people outside, most of them from the same country. */
export function makeClients(count: number, random: Random) {
  return Array.from({ length: count }, (_, index) => {
    const end = String(random.below(10_000)).padStart(4, '0')
    if (index % 15 === 14) return `442079460${end.slice(0, 3)}`
    return `7900${String(index % 1000).padStart(3, '0')}${end}`
  })
}

export function makeSims(people: Person[]): SimCard[] {
  return people.slice(0, 4).map(({ login }, index) => ({
    number: String(79010000200 + index),
    owner: index === 2 ? '' : index === 3 ? {} : login,
  }))
}

export function summarizeNumber({ number, name, mode, foreign }: CompanyNumber) {
  return { tn: number, ftn: formatPhone(number), tnn: name, t: mode, l: foreign || undefined }
}

export function describeSim({ number, owner }: SimCard, people: Person[]) {
  const holder = people.find(({ login }) => login === owner)
  return { tn: number, ftn: formatPhone(number), t: owner, rn: holder?.name }
}
