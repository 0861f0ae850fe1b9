import { HISTORY_CLEAR_LOCAL_NOTES, HISTORY_LOCAL_NOTES, HISTORY_SET_AVIALIABLE_DATA } from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export interface SessionHistoryState {
  /** Whether the company has any calls at all, as the history last learned. */
  historyAvialiableData: boolean
  /** Notes written in this run, by the call's `uid`: lists show them before the next load brings them. */
  historyLocalNotes: Record<string, string>
}

export type SessionHistoryAction =
  | { type: typeof HISTORY_SET_AVIALIABLE_DATA; avialiableData: boolean }
  | { type: typeof HISTORY_LOCAL_NOTES; historyLocalNotes: Record<string, string> }
  | { type: typeof HISTORY_CLEAR_LOCAL_NOTES }

const initialState: SessionHistoryState = { historyAvialiableData: false, historyLocalNotes: {} }

export function sessionHistory(state = initialState, action: StoreAction): SessionHistoryState {
  switch (action.type) {
    case HISTORY_SET_AVIALIABLE_DATA:
      return { ...state, historyAvialiableData: action.avialiableData }
    case HISTORY_LOCAL_NOTES:
      return { ...state, historyLocalNotes: action.historyLocalNotes }
    case HISTORY_CLEAR_LOCAL_NOTES:
      return { ...state, historyLocalNotes: {} }
    default:
      return state
  }
}
