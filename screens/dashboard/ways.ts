import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { openCalls } from '@/core/company/openCalls'
import { getFromToDateInterval } from '@/core/filters/periods'
import { STATISTIC_ATYPE_DAY, STATISTIC_INTERVAL_THISWEEK, STATISTIC_TYPE } from '@/core/filters/statisticFilters'
import { SceneRouter } from '@/core/router'
import { setFilter, setHistoryType, setStatisticFilter, setStatisticType } from '@/core/store/boundActions'
import { HISTORY_TYPE_EXTERNAL } from '@/core/store/actionTypes'
import { endOfDay, startOfWeek } from '@/core/utils/dates'
import type { CallsCount, Kind } from './chart/plan'

/** The company's calls of this week; the chosen numbers and the search stay. */
export function gotoHistory() {
  analyticsEvent('history_button')
  amplitudeEvent(ampEvents.DASHBOARD_HISTORY)
  setHistoryType(HISTORY_TYPE_EXTERNAL)
  setFilter('all', { period: 'this_week', dateFrom: startOfWeek(), dateTo: endOfDay() })
  SceneRouter.jump('history')
}

export function gotoStatistic() {
  setStatisticType(STATISTIC_TYPE.CALLS)
  setStatisticFilter(STATISTIC_ATYPE_DAY, STATISTIC_INTERVAL_THISWEEK)
  analyticsEvent('stat_button')
  amplitudeEvent(ampEvents.DASHBOARD_STAT)
  SceneRouter.jump('statistics')
}

/** Exactly the calls that a part of the chart counts. */
export function openCallsOfToday(kind: Kind | 'all', counts: CallsCount) {
  const shown = (Object.keys(counts) as Kind[]).filter(other => counts[other])
  const report = kind === 'all' && shown.length === 1 ? shown[0] : kind
  analyticsEvent('click_diagram', 'call_type', report)
  amplitudeEvent(ampEvents.DASHBOARD_TOUCH, { call_type: report })
  openCalls(kind, { period: 'today', ...getFromToDateInterval('today') })
}
