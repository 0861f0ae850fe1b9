import {
  STATISTIC_EMPLOYEE_DIRECTION_ALL,
  STATISTIC_EMPLOYEE_DIRECTION_INCOMING,
  STATISTIC_EMPLOYEE_DIRECTION_OUTGOING,
  STATISTIC_EMPLOYEE_DURATION,
  STATISTIC_EMPLOYEE_QUANTITY,
} from '@/core/filters/statisticFilters'

/** Which calls the ranking compares. */
export const directions = {
  [STATISTIC_EMPLOYEE_DIRECTION_ALL]: { text: 'STATISTIC_EMP_DIRECTION_ALL', icon: { name: 'call_success' } },
  [STATISTIC_EMPLOYEE_DIRECTION_INCOMING]: {
    text: 'STATISTIC_EMP_DIRECTION_INCOMING',
    icon: { name: 'call_success', color: 'INCOMING' },
  },
  [STATISTIC_EMPLOYEE_DIRECTION_OUTGOING]: {
    text: 'STATISTIC_EMP_DIRECTION_OUTGOING',
    icon: { name: 'call_success', color: 'OUTGOING' },
  },
} as const

export const measures = {
  [STATISTIC_EMPLOYEE_QUANTITY]: 'STATISTIC_EMP_TYPE_QUANTITY',
  [STATISTIC_EMPLOYEE_DURATION]: 'STATISTIC_EMP_TYPE_DURATION',
} as const
