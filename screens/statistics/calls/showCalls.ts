import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { openCalls } from '@/core/company/openCalls'
import type { CallsDirection } from '@/core/filters/statisticFilters'
import { endOfDay } from '@/core/utils/dates'
import { directions } from './directions'

/** Leads to the calls that a figure counts. */
export function showCalls(direction: CallsDirection, dateFrom: Date, dateTo: Date) {
  openCalls(directions[direction].word, { period: 'custom', dateFrom, dateTo: endOfDay(dateTo) })
  amplitudeEvent(ampEvents.STATISTIC_HISTORY)
}
