import type { Company } from './company'

/** What the company's version of the exchange includes. Tests set it to reach a limit. */
export interface Plan {
  name: string
  /** The most employees; -1 for any number. */
  employees: number
  /** The most departments; 0 when the version has none at all. */
  departments: number
  menus: boolean
  distributions: { all: boolean; evenly: boolean }
  /** How a company that has reached a limit gets more. */
  more: 'canBuy' | 'manager' | 'changeVersion'
}

export const usualPlan: Plan = {
  name: 'Про',
  employees: -1,
  departments: 1000,
  menus: true,
  distributions: { all: true, evenly: true },
  more: 'canBuy',
}

const harvikFamily = ['harvik', 'palgrin', 'ostrel', 'marrowline', 'sorvenet']
export const isHarvik = ({ partner }: Company) => harvikFamily.includes(partner)

export function describeLimit({ plan }: Company, limit: number) {
  return { limit, tariff: plan.name, status: plan.more, algorithms: plan.distributions, effectiveSale: true }
}
