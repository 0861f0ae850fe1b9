import { STATISTIC_SET_AVIALIABLE, STATISTIC_SET_AVIALIABLE_DATA } from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export interface SessionStatisticState {
  /** Whether the company's services include statistics. */
  statisticAvialiable: boolean
  /** Whether there are calls to count. */
  statisticAvialiableData: boolean
}

export type SessionStatisticAction =
  | { type: typeof STATISTIC_SET_AVIALIABLE; avialiable: boolean }
  | { type: typeof STATISTIC_SET_AVIALIABLE_DATA; avialiableData: boolean }

const initialState: SessionStatisticState = { statisticAvialiable: false, statisticAvialiableData: true }

export function sessionStatistic(state = initialState, action: StoreAction): SessionStatisticState {
  switch (action.type) {
    case STATISTIC_SET_AVIALIABLE:
      return { ...state, statisticAvialiable: action.avialiable }
    case STATISTIC_SET_AVIALIABLE_DATA:
      return { ...state, statisticAvialiableData: action.avialiableData }
    default:
      return state
  }
}
