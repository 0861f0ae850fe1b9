import type { HistoryInterval, HistoryPeriod } from '@/core/filters/historyFilters'
import { formatDate } from '@/core/utils/dates'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'

/** The periods to choose from, as the menu names them. */
const timeArrayList = {
  today: 'HISTORY_FILTER_TODAY',
  yesterday: 'HISTORY_FILTER_YESTERDAY',
  this_week: 'HISTORY_FILTER_THIS_WEEK',
  last_week: 'HISTORY_FILTER_LAST_WEEK',
  this_month: 'HISTORY_FILTER_THIS_MONTH',
  last_month: 'HISTORY_FILTER_LAST_MONTH',
} as const satisfies Partial<Record<HistoryPeriod, TextKey>>

type ListedPeriod = keyof typeof timeArrayList | 'custom'

/** As the filter bar names the chosen one. */
export const timeArray: Record<HistoryPeriod, TextKey> = {
  today: 'HISTORY_FILTER_TODAY_NAME',
  yesterday: 'HISTORY_FILTER_YESTERDAY_NAME',
  this_week: 'HISTORY_FILTER_THIS_WEEK_NAME',
  last_week: 'HISTORY_FILTER_LAST_WEEK_NAME',
  this_month: 'HISTORY_FILTER_THIS_MONTH_NAME',
  last_month: 'HISTORY_FILTER_LAST_MONTH_NAME',
  year: 'HISTORY_FILTER_CUSTOM',
  custom: 'HISTORY_FILTER_CUSTOM',
}

export const formatHistoryInterval = ({ dateFrom, dateTo }: HistoryInterval) => formatDate([dateFrom, dateTo])

/** Chosen days are listed, by their dates, only while they are the period. */
export function listPeriods(chosen: HistoryInterval): [period: ListedPeriod, text: string][] {
  const periods = Object.entries(timeArrayList) as [ListedPeriod, TextKey][]
  const named = periods.map(([period, key]): [ListedPeriod, string] => [period, currentTexts[key]])
  return chosen.period === 'custom' ? [...named, ['custom', formatHistoryInterval(chosen)]] : named
}
