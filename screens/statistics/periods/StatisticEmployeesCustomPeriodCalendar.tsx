import { useEffect, useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import type { DateRange } from '@/core/filters/historyFilters'
import { refreshEmployeeInterval } from '@/core/filters/periods'
import { STATISTIC_EMPLOYEE_CUSTOM_PERIOD } from '@/core/filters/statisticFilters'
import { SceneRouter } from '@/core/router'
import { setEmployeeInterval } from '@/core/store/boundActions'
import { store } from '@/core/store/store'
import { PeriodCalendar } from '@/ui/popups/PeriodCalendar'

/** Chooses any days for the ranking of the employees. */
export function StatisticEmployeesCustomPeriodCalendar() {
  const [range] = useState(() => refreshEmployeeInterval(store.getState().statistic.employeeInterval))

  useEffect(() => analyticsEvent('f_staff_stat_custom_period_open'), [])

  function apply({ dateFrom, dateTo }: DateRange) {
    const isOneDay = dateFrom.toDateString() === dateTo.toDateString()
    analyticsEvent('f_staff_stat_period', 'period', isOneDay ? 'custom_day' : 'custom_period')
    setEmployeeInterval({ period: STATISTIC_EMPLOYEE_CUSTOM_PERIOD, dateFrom, dateTo })
    SceneRouter.jump('statistics')
  }

  return <PeriodCalendar range={range} onApply={apply} />
}
