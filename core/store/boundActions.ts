import { historyMapDispatchToProps, statisticMapDispatchToProps } from './actions'
import { store } from './store'

// What screens do to the state, ready to be called.

export const {
  clearPush,
  searchHistoryBy,
  setFilter,
  setFilterAndSearchHistoryBy,
  setHistoryAvialiableData,
  setHistoryLocalNotes,
  setHistoryType,
  setNewDateEstimationActions,
} = historyMapDispatchToProps(store.dispatch)

export const {
  setEmployeeDirection,
  setEmployeeInterval,
  setEmployeeType,
  setPhoneFilters,
  setStatisticAvialiable,
  setStatisticAvialiableData,
  setStatisticFilter,
  setStatisticType,
} = statisticMapDispatchToProps(store.dispatch)
