/*
 * Builds the charges of a company's last year without any randomness in the sums. Twelve monthly
 * fees come first, purchases spread over the year fill up the asked count, and sorting by time
 * mixes the two. Only the monthly ones carry sub_charge, and finance.ts recognizes them by it.
 */
import { monthStart } from './clock'
import type { PaidOption } from './finance'

/** As the exchange sends it. Sums are hundredths. */
export interface Charge {
  timestamp: string
  kind: 'fee' | 'traffic' | 'purchase' | 'info'
  service?: string
  comment: string
  long_comment: string
  amount?: number
  fail?: boolean
  /** What was charged at the same time. */
  sub_charge?: Omit<Charge, 'timestamp'>[]
}

const YEAR = 365 * 86_400_000

/** A year of them, newest first: the fees of each month, and between these what a company buys now and then. */
export function makeCharges(count: number, fee: number, options: PaidOption[], offset: number): Charge[] {
  // Index 0 is the current month and 11 the oldest.
  const months = Array.from({ length: 12 }, (_, index) => chargeMonth(monthStart(-index, offset), fee, options))
  // The count includes the twelve months: 48 leaves 36 purchases, and anything below 12 still
  // gives the twelve.
  const others = Array.from({ length: Math.max(0, count - months.length) }, (_, index): Charge => {
    // The half keeps the newest purchase off the present moment: with a count of 48 it is about
    // 3.8 days old, and the others follow 7.6 days apart.
    const time = Date.now() - Math.round(((index + 0.5) / count) * YEAR)
    return { timestamp: new Date(time).toISOString(), ...makePurchase(index) }
  })
  // ISO times in UTC have one format, so comparing them as text puts them in order of time.
  return [...months, ...others].sort((one, other) => (one.timestamp < other.timestamp ? 1 : -1))
}

/**
 * The amount is the plan's fee alone. Paid options are listed beside it, so a month's total is the
 * amount plus its parts.
 */
function chargeMonth(timestamp: string, fee: number, options: PaidOption[]): Charge {
  const monthly = { kind: 'fee', comment: 'ВАТС. Абонентская плата' } as const
  return {
    ...monthly,
    timestamp,
    long_comment: 'Абонентская плата за <b>месяц</b>',
    amount: fee,
    sub_charge: options
      .filter(({ isFree }) => !isFree)
      .map(({ name, title, ...option }) => ({
        ...monthly,
        service: name,
        long_comment: title,
        amount: option.fee * option.count,
      })),
  }
}

const purchases: Omit<Charge, 'timestamp'>[] = [
  { kind: 'traffic', comment: 'ВАТС. Трафик', long_comment: 'Исходящие звонки' },
  {
    kind: 'purchase',
    service: 'seat',
    comment: 'ВАТС. Сотрудник',
    long_comment: 'Дополнительный сотрудник',
    amount: 14_950,
  },
  { kind: 'purchase', service: 'sms', comment: 'ВАТС. SMS', long_comment: 'Пакет <b>100 SMS</b>.', amount: 25_000 },
  { kind: 'info', comment: 'ВАТС. Реквизиты', long_comment: 'Изменены реквизиты компании' },
  { kind: 'purchase', comment: 'ВАТС. Изменение условий', long_comment: 'Изменение условий', amount: 123_456 },
]

/** They take turns, and each of them fails now and then. */
function makePurchase(index: number): Omit<Charge, 'timestamp'> {
  const purchase = purchases[index % purchases.length] as Charge
  // Traffic has no fixed price, so the index makes one from 105 to 90,104: index 5 gives 39,595 +
  // 105 = 39,700.
  const amount = purchase.kind === 'traffic' ? 105 + ((index * 7919) % 90_000) : purchase.amount
  // Indexes 4, 11, 18 and so on fail. Seven shares no factor with the five kinds, so the failure
  // moves on to another kind each time.
  return { ...purchase, amount, fail: index % 7 === 4 || undefined }
}
