/*
 * Opens a calendar on the page's present period and stores the picked days as a custom period,
 * then closes the scene.
 */
import { useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { HISTORY_TIME_CUSTOM, type DateRange } from '@/core/filters/historyFilters'
import { refreshHistoryInterval } from '@/core/filters/periods'
import { useScene } from '@/core/router/scene'
import type { HistoryPageType } from '@/core/store/slices/history'
import { PeriodCalendar } from '@/ui/popups/PeriodCalendar'
import { changePageFilter, usePageFilter } from '../pageFilter'

/** Chooses any days as the period of a page. */
export function HistoryCustomPeriodCalendar({ page }: { page: HistoryPageType }) {
  const scene = useScene()
  const { htime } = usePageFilter(page)
  // Computed once, on mounting: a later change of htime does not move the range the calendar was
  // given.
  const [range] = useState(() => refreshHistoryInterval(htime))

  function apply({ dateFrom, dateTo }: DateRange) {
    // toDateString drops the time, so 00:00 and 23:59 of the same local day are reported as
    // 'custom_day'.
    const isOneDay = dateFrom.toDateString() === dateTo.toDateString()
    analyticsEvent('f_history_period', 'period', isOneDay ? 'custom_day' : 'custom_period')
    changePageFilter(page, { htime: { period: HISTORY_TIME_CUSTOM, dateFrom, dateTo } })
    scene.close()
  }

  return <PeriodCalendar range={range} onApply={apply} />
}
