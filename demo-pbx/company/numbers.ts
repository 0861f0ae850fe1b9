import type { Company } from './company'
import { formatPhone } from './phones'
import { isHarvik } from './plan'
import type { Random } from './random'
import { makeRouting, type Routing, type Targets } from './routing'

export interface CompanyNumber {
  number: string
  /** Name that the company gave it. */
  name: string | undefined
  /** Another operator's number. */
  foreign: boolean
  /** A number that leads here, too. */
  linked: string | undefined
  routing: Routing
}

const names = ['Офис', 'Горячая линия', undefined, 'Website', 'Delivery', undefined]

export function makeNumbers(count: number, targets: Targets): CompanyNumber[] {
  return Array.from({ length: count }, (_, index) => {
    const number = String(74990000100 + index)
    return {
      number,
      name: names[index],
      foreign: index % 5 === 4,
      linked: index % 6 === 3 ? String(78005550000 + index) : undefined,
      routing: makeRouting(number, index, targets),
    }
  })
}

/** Numbers of people outside, most of them from the same country. */
export function makeClients(count: number, random: Random) {
  return Array.from({ length: count }, (_, index) => {
    const end = String(random.below(10_000)).padStart(4, '0')
    if (index % 15 === 14) return `442079460${end.slice(0, 3)}`
    return `7900${String(index % 1000).padStart(3, '0')}${end}`
  })
}

export function summarizeNumber({ number, name, foreign, linked, routing }: CompanyNumber) {
  const mode = routing.type === 'scheduler' ? 's' : 'a'
  return {
    tn: number,
    ftn: formatPhone(number),
    tnn: name,
    t: routing.disabled ? '' : mode,
    l: foreign || undefined,
    abc: linked,
    fabc: linked && formatPhone(linked),
  }
}

/** Numbers of other operators: some are registered here, the last one is forwarded. */
export function countForeignNumbers(numbers: CompanyNumber[]) {
  const total = numbers.filter(({ foreign }) => foreign).length
  const fwd = Math.min(1, total)
  return { rsip: total - fwd, fwd, total, limit: total + 8 }
}

/** The whole record of a number, as an editor gets it and sends it back. */
export function describeNumber(company: Company, { number, name, routing }: CompanyNumber) {
  return { ...routing, tn: number, ftn: formatPhone(number), tnn: name, ...describeChoices(company) }
}

/** Keeps a record that an editor has sent: all of it but what the exchange itself adds. */
export function storeNumber(company: Company, item: CompanyNumber, record: Record<string, unknown>) {
  const own = new Set(['tn', 'ftn', 'tnn', ...Object.keys(describeChoices(company))])
  item.routing = Object.fromEntries(Object.entries(record).filter(([field]) => !own.has(field)))
  item.name = record.tnn as string | undefined
}

/** What an editor may choose from. */
function describeChoices(company: Company) {
  const { plan, timeZone, timeZones, timeZoneNames } = company
  const zones = { companyTimeZone: timeZone, timeZones, textTimeZones: timeZoneNames }
  if (!isHarvik(company)) return zones
  return { ...zones, isAddGroup: plan.departments > 0, isAddIVR: plan.menus, tariff: plan.name }
}
