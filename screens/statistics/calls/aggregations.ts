import {
  STATISTIC_ATYPE_DAY,
  STATISTIC_ATYPE_MONTH,
  STATISTIC_ATYPE_WEEEK,
  STATISTIC_INTERVAL_3MONTH,
  STATISTIC_INTERVAL_THISWEEK,
  STATISTIC_INTERVAL_YEAR,
} from '@/core/filters/statisticFilters'

/** What one bar stands for, its word in reports, and how far back the bars go at first. */
export const aggregations = {
  [STATISTIC_ATYPE_DAY]: { text: 'STATISTIC_FILTER_DAY', word: 'days', interval: STATISTIC_INTERVAL_THISWEEK },
  [STATISTIC_ATYPE_WEEEK]: { text: 'STATISTIC_FILTER_WEEK', word: 'weeks', interval: STATISTIC_INTERVAL_3MONTH },
  [STATISTIC_ATYPE_MONTH]: { text: 'STATISTIC_FILTER_MONTH', word: 'months', interval: STATISTIC_INTERVAL_YEAR },
} as const
