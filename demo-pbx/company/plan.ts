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

const usualPlan: Plan = {
  name: 'Про',
  employees: -1,
  departments: 1000,
  menus: true,
  distributions: { all: true, evenly: true },
  more: 'canBuy',
}

const harvikFamily = ['harvik', 'palgrin', 'ostrel', 'marrowline', 'sorvenet']
export const isHarvik = ({ partner }: Pick<Company, 'partner'>) => harvikFamily.includes(partner)

export function makePlan(partner: string): Plan {
  return { ...structuredClone(usualPlan), name: isHarvik({ partner }) ? 'Бизнес' : usualPlan.name }
}

/** Puts a company of the harvik family on another version. The smallest one lacks much. */
export function changeVersion(company: Company, name: 'Лайт' | 'Бизнес' | 'Индивидуальная') {
  company.plan = { ...makePlan(company.partner), name, more: name === 'Индивидуальная' ? 'manager' : 'changeVersion' }
  if (name !== 'Лайт') return
  const isMissing = (part: string) => ['analytics', 'crm'].includes(part)
  Object.assign(company.plan, { departments: 0, menus: false })
  company.services = company.services.filter(service => !isMissing(service))
  company.finance.options = company.finance.options.filter(option => !isMissing(option.name))
}

export function describeLimit({ plan, services }: Company, limit: number) {
  const effectiveSale = services.includes('effectivesale')
  return { limit, tariff: plan.name, status: plan.more, algorithms: plan.distributions, effectiveSale }
}
