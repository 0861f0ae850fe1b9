import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { HistoryInterval, HistoryPeriod } from '@/core/filters/historyFilters'
import { getHistoryFromToDate } from '@/core/filters/periods'
import { SceneRouter } from '@/core/router'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { isIos } from '@/platform/look'
import type { PressPlace } from '@/platform/press/types'
import { currentTexts } from '@/texts/table'
import type { PopupEvents } from '@/ui/rows/choices'
import { openChoice } from '@/ui/rows/openChoice'
import { changePageFilter } from './pageFilter'
import { listPeriods } from './periods'

/** Lets the user choose whose days' calls are listed. */
export function openPeriods(page: HistoryPageType, chosen: HistoryInterval, place: PressPlace, events: PopupEvents) {
  const link = {
    key: 'custom_link',
    text: currentTexts.HISTORY_FILTER_CUSTOM,
    onPress: () => {
      reportPeriod(page, 'custom')
      SceneRouter.open('historyCalendar', { page })
    },
  } as const

  openChoice({
    ...events,
    items: [...listPeriods(chosen).map(([key, text]) => ({ key, text })), link],
    selectedKey: chosen.period,
    place,
    onSelect: key => key !== link.key && choosePeriod(page, key),
    onCancel: () => analyticsEvent(isIos ? 'f_history_period_cancel' : 'f2_history_period_cancel'),
  })
}

function choosePeriod(page: HistoryPageType, period: HistoryPeriod) {
  const range = getHistoryFromToDate(period)
  if (!range) return
  reportPeriod(page, period)
  changePageFilter(page, { htime: { ...range, period } })
}

function reportPeriod(page: HistoryPageType, period: HistoryPeriod) {
  if (page === HISTORY_TYPE_INTERNAL) {
    analyticsEvent('int_history_period', 'period', period === 'this_month' ? 'month' : period)
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_PERIOD, { period })
  } else {
    if (period !== 'custom') analyticsEvent('f2_history_period', 'period', period)
    amplitudeEvent(ampEvents.HISTORY_PERIOD, { period })
  }
}
