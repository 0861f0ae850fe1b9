import {
  userAccess,
  userAccessStatisticCalls,
  userAccessStatisticEmployeeRating,
  userAccessStatisticNumbers,
} from '@/core/access/access'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent, amplitudeEvent, EXPIRATION_TYPE } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import type { StatisticType } from '@/core/filters/statisticFilters'

/** The views that the user may see, in the order of their tabs. */
export function listAllowedViews(): StatisticType[] {
  const rights = userAccess()
  const isAllowed: Record<StatisticType, boolean> = {
    CALLS: userAccessStatisticCalls(rights),
    EMPLOYEE: userAccessStatisticEmployeeRating(rights),
    PHONES: userAccessStatisticNumbers(rights),
  }
  return (['CALLS', 'EMPLOYEE', 'PHONES'] as const).filter(view => isAllowed[view])
}

export const viewTitles = {
  CALLS: 'STATISTIC_TAB_CALLTYPE_TITLE',
  EMPLOYEE: 'STATISTIC_TAB_EMPLOYEETYPE_TITLE',
  PHONES: 'PHONES',
} as const

const openEvents: Record<StatisticType, () => void> = {
  CALLS() {
    logContentView('StatisticsCalls')
    amplitudeEvent(ampEvents.STATISTIC_CALLS)
  },
  EMPLOYEE() {
    logContentView('StatisticEmployees')
    amplitudeEvent(ampEvents.STATISTIC_STAFF)
  },
  PHONES: () => void amplitudeCountedEvent(ampEvents.STATISTIC_PHONES, {}, {}, EXPIRATION_TYPE.SESSION),
}

export const reportOpened = (view: StatisticType) => openEvents[view]()
