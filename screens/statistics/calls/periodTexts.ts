import {
  STATISTIC_ATYPE_DAY,
  STATISTIC_ATYPE_MONTH,
  STATISTIC_ATYPE_WEEEK,
  type StatisticAggregation,
} from '@/core/filters/statisticFilters'
import {
  capitaliseFirstLetter,
  statisticDayFormat,
  statisticDayOfWeekFormat,
  statisticFormDayOfWeekFormat,
  statisticFormMonthNumberFormat,
  statisticFormWeekDayFormat,
  statisticMonthFormat,
  statisticShortMonthFormat,
  statisticWeekDayFormat,
  statisticWeekFormat,
} from '@/core/utils/dates'
import type { Slot } from './slots'

/** A word under the chart. */
export interface ChartLabel {
  text: string
  /** Place of the bar that it belongs to. */
  slot: number
  isDayOff?: boolean
}

interface PeriodTexts {
  inTable: (start: string, end: string) => string
  /** Over the counts of a bar. */
  inTooltip: (start: string, end: string) => string
  labels: (slots: readonly Slot[], isSmallScreen: boolean) => ChartLabel[]
}

const MISSING = '-'

/** How days, weeks and months are named. */
const periodTexts: Record<StatisticAggregation, PeriodTexts> = {
  [STATISTIC_ATYPE_DAY]: {
    inTable: statisticDayFormat,
    inTooltip: statisticFormDayOfWeekFormat,
    labels: slots =>
      slots.map(({ start }, slot) => ({
        text: start ? capitaliseFirstLetter(statisticDayOfWeekFormat(start)) : MISSING,
        slot,
        isDayOff: !!start && [0, 6].includes(new Date(start).getUTCDay()),
      })),
  },
  [STATISTIC_ATYPE_WEEEK]: {
    inTable: statisticWeekFormat,
    inTooltip: (start, end) => statisticFormWeekDayFormat([start, end]),
    labels: slots => {
      const [first, last] = [slots[0]?.start, slots.at(-1)?.end]
      return [
        { text: first ? statisticWeekDayFormat(first) : MISSING, slot: 0 },
        { text: last ? statisticWeekDayFormat(last) : MISSING, slot: slots.length - 1 },
      ]
    },
  },
  [STATISTIC_ATYPE_MONTH]: {
    inTable: statisticMonthFormat,
    inTooltip: statisticFormMonthNumberFormat,
    labels: (slots, isSmallScreen) =>
      slots
        .map(({ start }, slot) => ({
          text: start ? capitaliseFirstLetter(statisticShortMonthFormat(start)) : MISSING,
          slot,
        }))
        .filter(({ slot }) => slot % (isSmallScreen ? 3 : 2) === 0),
  },
}

const write = ({ start, end }: Slot, text: PeriodTexts['inTable']) =>
  start && end ? capitaliseFirstLetter(text(start, end)) : MISSING

export const nameInTable = (slot: Slot, atype: StatisticAggregation) => write(slot, periodTexts[atype].inTable)

export const nameInTooltip = (slot: Slot, atype: StatisticAggregation) => write(slot, periodTexts[atype].inTooltip)

export const labelsOf = (slots: readonly Slot[], atype: StatisticAggregation, isSmallScreen: boolean) =>
  periodTexts[atype].labels(slots, isSmallScreen)
