import { shallowEqual } from 'react-redux'
import type { HistoryCallType, HistoryInterval, SearchHelper, ViaSelection } from '@/core/filters/historyFilters'
import { searchHistoryBy, setFilter } from '@/core/store/boundActions'
import { HISTORY_TYPE_INTERNAL, HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import type { HistoryPageType, HistoryState } from '@/core/store/slices/history'
import { store, useAppSelector } from '@/core/store/store'

/** What the calls of a page are chosen by. It is saved, so the bounds of `htime` may be those of an earlier day. */
export interface PageFilter {
  htype: HistoryCallType
  htime: HistoryInterval
  via: ViaSelection
  emotion: boolean
  onlyFavorite: boolean
  searchQuery: string | null
  searchHelper: SearchHelper
}

function readPageFilter(history: HistoryState, page: HistoryPageType): PageFilter {
  if (page === HISTORY_TYPE_INTERNAL) {
    return {
      htype: history.internal_htype,
      htime: history.internal_htime,
      via: history.internal_via,
      emotion: false,
      onlyFavorite: false,
      searchQuery: history.internal_searchQuery,
      searchHelper: history.internal_searchHelper,
    }
  }
  if (page === HISTORY_TYPE_MY_CALLS) {
    return {
      htype: history.my_calls_htype,
      htime: history.my_calls_htime,
      via: history.my_calls_via,
      emotion: history.my_calls_emotion,
      onlyFavorite: history.my_calls_onlyFavorite,
      searchQuery: history.my_calls_searchQuery,
      searchHelper: history.my_calls_searchHelper,
    }
  }
  const { htype, htime, via, emotion, onlyFavorite, searchQuery, searchHelper } = history
  return { htype, htime, via, emotion, onlyFavorite, searchQuery, searchHelper }
}

/** The same record until the filter of this page changes. */
export const usePageFilter = (page: HistoryPageType) =>
  useAppSelector(state => readPageFilter(state.history, page), shallowEqual)

type ChosenFilter = Omit<PageFilter, 'searchQuery' | 'searchHelper'>

/** Changes some of a page's filters: the page loads anew. */
export function changePageFilter(page: HistoryPageType, change: Partial<ChosenFilter>) {
  const { htype, htime, via, emotion, onlyFavorite } = {
    ...readPageFilter(store.getState().history, page),
    ...change,
  }
  const isInternal = page === HISTORY_TYPE_INTERNAL
  setFilter(htype, htime, via, isInternal, emotion, onlyFavorite, page === HISTORY_TYPE_MY_CALLS)
}

/** Searches a page for a text, null for none. A helper is sent in place of the text that the search field shows. */
export function searchCalls(page: HistoryPageType, query: string | null, helper: SearchHelper = {}) {
  searchHistoryBy(page === HISTORY_TYPE_INTERNAL, query, helper, null, page === HISTORY_TYPE_MY_CALLS)
}
