import { statisticDayAddUTCFormat } from '@/core/utils/dates'
import type { CallsSlot } from '@/core/requests/statistics'
import {
  STATISTIC_CALLS_DIRECTION_INCOMING,
  STATISTIC_CALLS_DIRECTION_MISSED,
  STATISTIC_CALLS_DIRECTION_OUTGOING,
  type CallsDirection,
} from './statisticFilters'

/** The exchange leaves out the days, weeks or months without calls. */
export const processEmptyValues = (slots: CallsSlot[] | undefined): number[][] | undefined =>
  slots?.map(slot => (slot ? [...slot] : [0, 0, 0, 0, 0]))

/** The bounds of the slots on the domain's clock; "-" for a missing one. */
export const processEmptyTitles = (intervals: (string | null)[][], tzo: number): string[][] =>
  intervals.map(bounds => bounds.map(bound => (bound ? statisticDayAddUTCFormat(bound, -tzo) : '-')))

const columns: Partial<Record<CallsDirection, number>> = {
  [STATISTIC_CALLS_DIRECTION_INCOMING]: 0,
  [STATISTIC_CALLS_DIRECTION_OUTGOING]: 1,
  [STATISTIC_CALLS_DIRECTION_MISSED]: 2,
}

/** Whether there is nothing to draw for a direction. */
export function existOnlyEmptyValues(slots: CallsSlot[] | undefined, direction: CallsDirection): boolean {
  const column = columns[direction]
  const isShown = (count: number, index: number) => Number(count) >= 1 && (column === undefined || column === index)
  return !slots?.some(slot => slot?.some(isShown))
}
