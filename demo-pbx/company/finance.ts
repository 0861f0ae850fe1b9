import { makeCharges, type Charge } from './charges'

/** Something that the company pays for every month beside its plan. All sums are hundredths. */
export interface PaidOption {
  name: string
  title: string
  /** Of one piece. */
  fee: number
  count: number
  /** Costs nothing for the time being. */
  isFree?: boolean
}

/** What the company pays. Tests set any of it. */
export interface Finance {
  state: 'demo' | 'commercial' | 'frozen' | 'blocked'
  /** Days that the demo period lasts, or that the data of a frozen company is kept. */
  daysLeft: number
  /** Of the plan, a month. */
  fee: number
  /** Employees that the plan includes. */
  seats: number
  options: PaidOption[]
  /** Names of the options that end with this month. */
  cancelled: string[]
  /** Minute packages of the harvik family. */
  minutes: number[]
  /** Newest first. */
  charges: Charge[]
}

const FEE_OF_A_SEAT = 7450

export function makeFinance(employees: number, offset: number): Finance {
  const total = Math.ceil(employees / 5) * 5
  const seats = Math.floor(employees * 0.085) * 10
  const fee = seats * FEE_OF_A_SEAT
  const options: PaidOption[] = [
    { name: 'addseat', title: 'Дополнительный сотрудник', fee: 14_950, count: total - seats },
    { name: 'callsrecord', title: 'Запись разговоров, 100 часов', fee: 29_000, count: 3 },
    { name: 'callback', title: 'Виджет обратного звонка', fee: 49_905, count: 2 },
    { name: 'analytics', title: 'Расширенная статистика', fee: 39_900, count: 1 },
    { name: 'sms', title: 'SMS-визитка', fee: 25_000, count: 1, isFree: true },
  ]
  return {
    state: 'commercial',
    daysLeft: 14,
    fee,
    seats,
    options,
    cancelled: [],
    minutes: [45_000, 80_050],
    charges: makeCharges(employees * 2, fee, options, offset),
  }
}

/** How many pieces of an option the company pays for. */
export const countOf = ({ options }: Finance, name: string) => options.find(option => option.name === name)?.count ?? 0

/** A demo company has paid nothing yet, and one that is switched off owes its last month. */
export function listCharges({ state, charges }: Finance): Charge[] {
  if (state === 'demo') return []
  if (state === 'commercial') return charges
  const unpaid = charges.findIndex(({ sub_charge: parts }) => parts)
  const [last, ...earlier] = charges.slice(unpaid)
  return last ? [{ ...last, fail: true, sub_charge: undefined }, ...earlier] : []
}
