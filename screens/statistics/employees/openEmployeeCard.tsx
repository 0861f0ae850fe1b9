import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { DateRange } from '@/core/filters/historyFilters'
import { selectDirectionKey, selectIntervalState, selectTypeState } from '@/core/filters/statisticFilters'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'
import { daysInfoBettweenDates, endOfDay } from '@/core/utils/dates'
import { currentTexts } from '@/texts/table'
import type { RankedEmployee } from './employees'
import { StatisticCard } from './StatisticCard'

/** Opens the card of an employee, to be swiped on to the neighbours in the ranking. */
export function openEmployeeCard(ranked: readonly RankedEmployee[], login: string, range: DateRange) {
  const { period } = store.getState().statistic.employeeInterval
  const today = endOfDay()
  // Days to come are no days on which anybody could have called.
  const days = daysInfoBettweenDates(range.dateFrom, range.dateTo > today ? today : range.dateTo)
  const hasNeighbours = ranked.length > 1

  SceneRouter.open('statisticCard', {
    name: currentTexts.STATISTICS,
    content: ({ employee }) => <StatisticCard employee={employee} period={period} range={range} days={days} />,
    propsCards: ranked,
    countCard: ranked.findIndex(({ employee }) => employee.login === login),
    onOpen: hasNeighbours ? reportShown : undefined,
    onNextCardMethod: () => reportSwipe('next_stat_card', ampEvents.SWIPER_STATISTIC_NEXT),
    onPrevCardMethod: () => reportSwipe('prev_stat_card', ampEvents.SWIPER_STATISTIC_PREV),
  })
}

function reportSwipe(usageEvent: string, productEvent: string) {
  analyticsEvent(usageEvent)
  amplitudeEvent(productEvent)
  reportShown()
}

function reportShown() {
  const { employeeDirection, employeeType, employeeInterval } = store.getState().statistic
  const [call_type, kind] = [selectDirectionKey[employeeDirection], selectTypeState[employeeType]]
  analyticsEvent('screen_StatisticCard', { call_type, kind, period: selectIntervalState[employeeInterval.period] })
  amplitudeEvent(ampEvents.STATISTIC_CARD, { call_type, type: kind })
}
