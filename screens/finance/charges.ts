import type { Charge } from '@/core/requests/finance'
import { statisticMonthTableFormat } from '@/core/utils/dates'
import { removeTags, replaceDots } from '@/core/utils/format'
import { CHANGED_CONDITIONS, formatHistory } from './formatHistory'
import { formatSum } from './money'

/** Puts the parts of each charge right behind it. They were made at the same time. */
export const flattenCharges = (charges: readonly Charge[]): Charge[] =>
  charges.flatMap(charge => [
    charge,
    ...(charge.sub_charge ?? []).map(part => ({ ...part, timestamp: charge.timestamp })),
  ])

/** What a row says of a charge. */
export interface ChargeTexts {
  text: string
  sum?: string
  isFailed: boolean
}

export function describeCharge(charge: Charge, tzo?: number): ChargeTexts {
  const { kind, fail, comment, amount = 0 } = charge
  const isUnpaid = !!fail && comment === CHANGED_CONDITIONS
  const timestamp = dayOf(charge) && charge.timestamp // an unreadable date would be told as one
  return {
    text: replaceDots(removeTags(formatHistory({ ...charge, timestamp }, tzo))),
    sum: kind === 'info' || isUnpaid ? undefined : formatSum(amount),
    isFailed: !!fail,
  }
}

export const dayOf = ({ timestamp }: Charge) =>
  timestamp && !Number.isNaN(Date.parse(timestamp)) ? statisticMonthTableFormat(timestamp) : undefined

export interface DayOfCharges {
  day: string
  charges: Charge[]
}

/** Charges by their days, in the order in which the days first come. One without a date joins the day above it. */
export function groupCharges(charges: readonly Charge[]): DayOfCharges[] {
  const days = new Map<string, Charge[]>()
  let [day, start, end] = ['', 0, 0]
  for (const charge of charges) {
    const time = Date.parse(charge.timestamp)
    // Of thousands most are of the same day as the one above: only a new day has to be written.
    if (time < start || time >= end) {
      day = statisticMonthTableFormat(time)
      start = new Date(time).setHours(0, 0, 0, 0)
      end = new Date(time).setHours(24, 0, 0, 0)
    }
    const ofDay = days.get(day)
    if (ofDay) ofDay.push(charge)
    else days.set(day, [charge])
  }
  return [...days].map(([title, ofDay]) => ({ day: title, charges: ofDay }))
}
