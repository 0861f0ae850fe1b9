import { command, type Caller, type Command, type Reply } from '../command'
import { dayFromNow, monthStart } from '../company/clock'
import type { Company } from '../company/company'
import { countOf, listCharges, type Finance, type PaidOption } from '../company/finance'
import { formatPhone } from '../company/phones'
import { oneOf } from '../fields'

const compact = { compact: oneOf(true) }

export const finance: Record<string, Command> = {
  tariff: command(compact, forAdmins(describeTariff)),
  charges: command(
    compact,
    forAdmins(company => listCharges(company.finance)),
  ),
  harviktariff: command(compact, ({ company }) => ({ response: { extensions: describeHarvikTariff(company) } })),
}

function forAdmins(answer: (company: Company) => unknown) {
  return ({ company, person }: Caller): Reply =>
    person.role === 'a' ? { response: answer(company) } : { error: 'FORBIDDEN' }
}

const LATEST = 3

function describeTariff({ finance: account, plan, numbers, offset }: Company) {
  const { state, fee, seats, options } = account
  const charges = listCharges(account)
  return {
    s: { state, ...describeDates(account, offset)[state] },
    t: {
      real_name: plan.name,
      fee: state === 'demo' ? 0 : fee,
      seats,
      total_seats: seats + countOf(account, 'addseat'),
      callback: countOf(account, 'callback'),
      record: countOf(account, 'callsrecord'),
    },
    ext: { exts: options.map(option => describeOption(option, offset)) },
    o: describeOrder(account, offset),
    fm: formatPhone(numbers[0]?.number ?? ''),
    ch: charges.slice(0, LATEST),
    tch: charges.length,
  }
}

/** The dates that belong to each state. */
function describeDates({ daysLeft }: Finance, offset: number) {
  const end = dayFromNow(daysLeft, offset)
  return {
    demo: { deadline: end },
    commercial: { nextrenew: monthStart(1, offset) },
    frozen: { frozenexpire: end },
    blocked: {},
  }
}

const describeOption = ({ name, title, fee, isFree }: PaidOption, offset: number) => ({
  Name: name,
  LongName: title,
  MonthlyFee: fee,
  PromoTill: isFree ? monthStart(2, offset) : undefined,
})

/** Sent once something has been cancelled: what stays, and until when the rest lasts. */
function describeOrder({ options, cancelled }: Finance, offset: number) {
  const stays = options.map(({ name }) => name).filter(name => !cancelled.includes(name))
  return cancelled.length ? { extensions: stays, deadline: monthStart(1, offset) } : undefined
}

const FEE_OF_A_NUMBER = 100

function describeHarvikTariff({ finance: { state, fee, options, minutes }, plan, numbers }: Company) {
  const byName = <T>(describe: (option: PaidOption) => T) =>
    Object.fromEntries(options.map(option => [option.name, describe(option)]))
  return {
    tariffName: plan.name,
    clientIsDemo: state === 'demo',
    tariffCost: fee,
    extensions: byName(option => ({ cost: option.isFree ? 0 : option.fee })),
    added_extensions: byName(({ count }) => ({ count })),
    telnumsConst: numbers.length * FEE_OF_A_NUMBER, // in whole units, unlike everything else
    addedMinutesPkgs: { local: minutes.map(sum => ({ sum })) },
  }
}
