import {
  HISTORY_TIME_THIS_WEEK,
  HISTORY_TYPE_ALL,
  type HistoryCallType,
  type HistoryInterval,
  type SearchHelper,
  type ViaSelection,
} from '@/core/filters/historyFilters'
import { endOfDay, startOfWeek } from '@/core/utils/dates'
import {
  HISTORY_CANCEL,
  HISTORY_SEARCH,
  HISTORY_SET_AND_SEARCH_FILTER,
  HISTORY_SET_DISABLED_STATE,
  HISTORY_SET_FILTER,
  HISTORY_SET_TYPE,
  HISTORY_TYPE_EXTERNAL,
  type HISTORY_TYPE_INTERNAL,
  type HISTORY_TYPE_MY_CALLS,
} from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export type HistoryPageType = typeof HISTORY_TYPE_EXTERNAL | typeof HISTORY_TYPE_INTERNAL | typeof HISTORY_TYPE_MY_CALLS

/** The filters of three pages side by side: the company's calls, the internal ones, and the user's own. */
export interface HistoryState {
  htype: HistoryCallType
  htime: HistoryInterval
  via: ViaSelection
  searchQuery: string | null
  searchHelper: SearchHelper
  disabledState: boolean
  /** Only calls with a marked emotion. */
  emotion: boolean
  onlyFavorite: boolean

  internal_htype: HistoryCallType
  internal_htime: HistoryInterval
  internal_via: ViaSelection
  internal_searchQuery: string | null
  internal_searchHelper: SearchHelper
  internal_disabledState: boolean

  my_calls_htype: HistoryCallType
  my_calls_htime: HistoryInterval
  my_calls_via: ViaSelection
  my_calls_searchQuery: string | null
  my_calls_searchHelper: SearchHelper
  my_calls_disabledState: boolean
  my_calls_emotion: boolean
  my_calls_onlyFavorite: boolean

  historyType: HistoryPageType
}

/** Names the page that a record is meant for; with neither it is the company's. */
interface PageChoice {
  isInternal?: boolean
  myCalls?: boolean
}

export type HistoryAction =
  | ({
      type: typeof HISTORY_SET_FILTER
      htype: HistoryCallType
      htime: HistoryInterval
      via?: ViaSelection
      emotion: boolean
      onlyFavorite: boolean
    } & PageChoice)
  | ({
      type: typeof HISTORY_SET_AND_SEARCH_FILTER
      searchQuery: string | null
      htype: HistoryCallType
      htime: HistoryInterval
      via: ViaSelection
    } & PageChoice)
  | ({
      type: typeof HISTORY_SEARCH
      searchQuery: string | null
      searchHelper: SearchHelper
      searchDest?: string | null
    } & PageChoice)
  | ({ type: typeof HISTORY_SET_DISABLED_STATE; disabledState: boolean } & PageChoice)
  | { type: typeof HISTORY_SET_TYPE; historyType: HistoryPageType }
  | { type: typeof HISTORY_CANCEL }

/** Where the filters start from, but for their periods, which depend on the day. */
export const INITIAL_STATE = {
  htype: HISTORY_TYPE_ALL,
  via: { name: null, numbers: [], allLength: 0 },
  searchQuery: null,
  searchHelper: {},
  disabledState: false,
  emotion: false,
  onlyFavorite: false,

  internal_htype: HISTORY_TYPE_ALL,
  internal_via: { name: null, id: '' },
  internal_searchQuery: null,
  internal_searchHelper: {},
  internal_disabledState: false,

  my_calls_htype: HISTORY_TYPE_ALL,
  my_calls_via: { name: null, numbers: [], id: '' },
  my_calls_searchQuery: null,
  my_calls_searchHelper: {},
  my_calls_disabledState: false,
  my_calls_emotion: false,
  my_calls_onlyFavorite: false,

  historyType: HISTORY_TYPE_EXTERNAL,
} satisfies Partial<HistoryState>

function getInitialState(): HistoryState {
  const htime: HistoryInterval = { dateFrom: startOfWeek(), dateTo: endOfDay(), period: HISTORY_TIME_THIS_WEEK }
  return { ...INITIAL_STATE, htime, internal_htime: htime, my_calls_htime: htime }
}

export function history(state = getInitialState(), action: StoreAction): HistoryState {
  switch (action.type) {
    case HISTORY_SET_FILTER: {
      const { htype, htime, via, emotion, onlyFavorite } = action
      if (action.isInternal) {
        return { ...state, internal_htype: htype, internal_htime: htime, internal_via: via ?? state.internal_via }
      }
      if (action.myCalls) {
        return {
          ...state,
          my_calls_htype: htype,
          my_calls_htime: htime,
          my_calls_via: via ?? state.my_calls_via,
          my_calls_emotion: emotion,
          my_calls_onlyFavorite: onlyFavorite,
        }
      }
      return { ...state, htype, htime, via: via ?? state.via, emotion, onlyFavorite }
    }
    case HISTORY_SET_AND_SEARCH_FILTER: {
      const { searchQuery, htype, htime, via } = action
      if (action.isInternal) {
        return {
          ...state,
          internal_searchQuery: searchQuery,
          internal_searchHelper: {},
          internal_htype: htype,
          internal_htime: htime,
        }
      }
      if (action.myCalls) {
        return {
          ...state,
          my_calls_searchQuery: searchQuery,
          my_calls_searchHelper: {},
          my_calls_htype: htype,
          my_calls_htime: htime,
        }
      }
      return { ...state, searchQuery, searchHelper: {}, htype, htime, via, emotion: false, onlyFavorite: false }
    }
    case HISTORY_SEARCH: {
      const { searchQuery, searchHelper } = action
      if (action.isInternal) return { ...state, internal_searchQuery: searchQuery, internal_searchHelper: searchHelper }
      if (action.myCalls) return { ...state, my_calls_searchQuery: searchQuery, my_calls_searchHelper: searchHelper }
      return { ...state, searchQuery, searchHelper }
    }
    case HISTORY_SET_DISABLED_STATE: {
      const { disabledState } = action
      if (action.isInternal) return { ...state, internal_disabledState: disabledState }
      if (action.myCalls) return { ...state, my_calls_disabledState: disabledState }
      return { ...state, disabledState }
    }
    case HISTORY_SET_TYPE:
      return { ...state, historyType: action.historyType }
    case HISTORY_CANCEL:
    default:
      return state
  }
}
