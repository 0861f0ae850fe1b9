import type { HistoryCallType } from '@/core/filters/historyFilters'
import {
  STATISTIC_CALLS_DIRECTION_ALL,
  STATISTIC_CALLS_DIRECTION_INCOMING,
  STATISTIC_CALLS_DIRECTION_MISSED,
  STATISTIC_CALLS_DIRECTION_OUTGOING,
  type CallsDirection,
} from '@/core/filters/statisticFilters'
import type { TextKey } from '@/texts/keys'

interface DirectionInfo {
  /** Of the sum of all slots. */
  total: TextKey
  /** In reports and in the history. */
  word: HistoryCallType
}

export const directions: Record<CallsDirection, DirectionInfo> = {
  [STATISTIC_CALLS_DIRECTION_ALL]: { total: 'STATISTIC_CALLS_DIRECTION_COUNT_ALL', word: 'all' },
  [STATISTIC_CALLS_DIRECTION_INCOMING]: { total: 'STATISTIC_CALLS_DIRECTION_COUNT_INCOMING', word: 'in' },
  [STATISTIC_CALLS_DIRECTION_MISSED]: { total: 'STATISTIC_CALLS_DIRECTION_COUNT_MISSED', word: 'missed' },
  [STATISTIC_CALLS_DIRECTION_OUTGOING]: { total: 'STATISTIC_CALLS_DIRECTION_COUNT_OUTGOING', word: 'out' },
}
