import {
  STATISTIC_CALLS_DIRECTION_ALL,
  STATISTIC_CALLS_DIRECTION_INCOMING,
  STATISTIC_CALLS_DIRECTION_MISSED,
  STATISTIC_CALLS_DIRECTION_OUTGOING,
  type CallsDirection,
} from '@/core/filters/statisticFilters'
import type { StatisticCallsData } from '@/core/requests/statistics'
import { toDomainTime } from '@/core/utils/dates'

/** One day, week or month of the company's calls. */
export interface Slot {
  /** The missed ones are among them. */
  incoming: number
  missed: number
  outgoing: number
  /** On the company's clock, written as if it were UTC. The exchange may leave one out. */
  start?: string
  end?: string
}

/** Nothing where bounds and counts don't belong together. */
export function readSlots({ data = [], interval = [] }: StatisticCallsData = {}, tzo?: number): Slot[] {
  if (data.length !== interval.length) return []
  return data.map((counts = [], index) => {
    const [incoming = 0, outgoing = 0, missed = 0] = counts
    const [start, end] = (interval[index] ?? []).map(bound => toCompanyClock(bound, tzo))
    return { incoming, missed, outgoing, start, end }
  })
}

function toCompanyClock(bound: string, tzo?: number) {
  const time = toDomainTime(bound, tzo)
  return time.isValid() ? time.toISOString() : undefined
}

/** The history reads the device's clock: there the same day and hour stand for those of the company. */
export const toDeviceClock = (time: string) => new Date(time.replace('Z', ''))

const counts: Record<CallsDirection, (slot: Slot) => number> = {
  [STATISTIC_CALLS_DIRECTION_ALL]: ({ incoming, outgoing }) => incoming + outgoing,
  [STATISTIC_CALLS_DIRECTION_INCOMING]: ({ incoming }) => incoming,
  [STATISTIC_CALLS_DIRECTION_MISSED]: ({ missed }) => missed,
  [STATISTIC_CALLS_DIRECTION_OUTGOING]: ({ outgoing }) => outgoing,
}

export const countCalls = (slot: Slot, direction: CallsDirection) => counts[direction](slot)

export const sumUp = (slots: readonly Slot[], count: (slot: Slot) => number) =>
  slots.reduce((sum, slot) => sum + count(slot), 0)
