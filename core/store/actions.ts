import { PARTNER, type WorkingTime } from '@/core/config/constants'
import { ask } from '@/core/exchange/ask'
import type { Session } from '@/core/exchange/types'
import type { HistoryCallType, HistoryInterval, SearchHelper, ViaSelection } from '@/core/filters/historyFilters'
import type {
  EmployeeDirection,
  EmployeeInterval,
  EmployeeMeasure,
  PhoneFilters,
  StatisticAggregation,
  StatisticInterval,
  StatisticType,
} from '@/core/filters/statisticFilters'
import { getInfoMoreSettings, includeStatistics } from '@/core/requests/settings'
import { SceneRouter } from '@/core/router'
import { forgetFiles } from '@/platform/files'
import type { LanguageCode } from '@/texts/languages'
import type { StoreAction } from './actionRecords'
import * as types from './actionTypes'
import { INITIAL_STATE, type HistoryPageType } from './slices/history'
import type { AppConfig } from './slices/sessionSettings'
import type { ThemeMode } from './slices/settings'
import type { AppDispatch, AppThunk } from './store'

/** What the screens of the call history do to the state. `isInternal` and `myCalls` choose the page; neither is the company's. */
export const historyMapDispatchToProps = (dispatch: AppDispatch) => ({
  setFilter: (
    htype: HistoryCallType,
    htime: HistoryInterval,
    via?: ViaSelection,
    isInternal?: boolean,
    emotion = false,
    onlyFavorite = false,
    myCalls?: boolean,
  ) => dispatch({ type: types.HISTORY_SET_FILTER, htype, htime, via, isInternal, emotion, onlyFavorite, myCalls }),

  searchHistoryBy: (
    isInternal?: boolean,
    searchQuery: string | null = null,
    searchHelper: SearchHelper = {},
    searchDest: string | null = null,
    myCalls?: boolean,
  ) => dispatch({ type: types.HISTORY_SEARCH, isInternal, searchQuery, searchHelper, searchDest, myCalls }),

  /** Without a selection it means all numbers. */
  setFilterAndSearchHistoryBy: (
    searchQuery: string | null,
    htype: HistoryCallType,
    htime: HistoryInterval,
    isInternal?: boolean,
    myCalls?: boolean,
    via?: ViaSelection | null,
  ) =>
    dispatch({
      type: types.HISTORY_SET_AND_SEARCH_FILTER,
      searchQuery,
      htype,
      htime,
      isInternal,
      myCalls,
      via: via ?? INITIAL_STATE.via,
    }),

  disableFilterState: (disabledState: boolean, isInternal?: boolean, myCalls?: boolean) =>
    dispatch({ type: types.HISTORY_SET_DISABLED_STATE, disabledState, isInternal, myCalls }),

  cancelFilter: () => {
    SceneRouter.pop()
    return dispatch({ type: types.HISTORY_CANCEL })
  },

  setHistoryType: (historyType: HistoryPageType) => dispatch({ type: types.HISTORY_SET_TYPE, historyType }),

  setHistoryAvialiableData: (avialiableData: boolean) =>
    dispatch({ type: types.HISTORY_SET_AVIALIABLE_DATA, avialiableData }),

  setHistoryLocalNotes: (historyLocalNotes: Record<string, string>) =>
    dispatch({ type: types.HISTORY_LOCAL_NOTES, historyLocalNotes }),

  clearHistoryLocalNotes: () => dispatch({ type: types.HISTORY_CLEAR_LOCAL_NOTES }),

  clearPush: () => dispatch({ type: types.SESSION_SETTINGS_PUSH_DATA_CLEAR }),

  setNewDateEstimationActions: () => dispatch({ type: types.SETTINGS_LAST_ESTIMATION_DATE }),
})

/** What the screens of the call statistics do to the state. */
export const statisticMapDispatchToProps = (dispatch: AppDispatch) => ({
  setStatisticFilter: (atype: StatisticAggregation, interval: StatisticInterval) =>
    dispatch({ type: types.STATISTIC_SET_FILTER, atype, interval }),

  setStatisticType: (statisticType: StatisticType) => dispatch({ type: types.STATISTIC_STATISTIC_TYPE, statisticType }),

  setEmployeeDirection: (employeeDirection: EmployeeDirection) =>
    dispatch({ type: types.STATISTIC_SET_EMPLOYEE_DIRECTION, employeeDirection }),

  setEmployeeType: (employeeType: EmployeeMeasure) =>
    dispatch({ type: types.STATISTIC_SET_EMPLOYEE_TYPE, employeeType }),

  setEmployeeInterval: (employeeInterval: EmployeeInterval) =>
    dispatch({ type: types.STATISTIC_SET_EMPLOYEE_INTERVAL, employeeInterval }),

  setStatisticAvialiable: (avialiable: boolean) => dispatch({ type: types.STATISTIC_SET_AVIALIABLE, avialiable }),

  setStatisticAvialiableData: (avialiableData: boolean) =>
    dispatch({ type: types.STATISTIC_SET_AVIALIABLE_DATA, avialiableData }),

  setPhoneFilters: (payload: PhoneFilters) => dispatch({ type: types.STATISTIC_SET_PHONES_FILTERS, payload }),
})

/** Finds out whether the company has call statistics. Without an answer the state stays as it is. */
export const checkStatisticIsOpen =
  (ws: Session): AppThunk<Promise<void>> =>
  async dispatch => {
    const answer = await ask(ws, getInfoMoreSettings())
    const services = answer.ok ? answer.data.srv : undefined
    if (services) dispatch({ type: types.STATISTIC_SET_AVIALIABLE, avialiable: includeStatistics(services) })
  }

// Settings

export const changeLanguage = (language: LanguageCode | null): StoreAction => ({
  type: types.SETTINGS_CHANGE_LANGUAGE,
  language,
})

export const changePartner = (partner: string): StoreAction => ({ type: types.SETTINGS_CHANGE_PARTNER, partner })

export const setPushEnabled = (pushEnabled: boolean): StoreAction => ({
  type: types.SETTINGS_SET_PUSH_ENABLED,
  pushEnabled,
})

export const addDateActivityItemsAction = (): StoreAction => ({ type: types.SETTINGS_ADD_DATE_ACTIVITY_ITEMS })

export const setWorkingTimeAction = (workingTime: WorkingTime): StoreAction => ({
  type: types.SETTINGS_SET_WORKING_TIME,
  workingTime,
})

export const setThemeMode = (themeMode: ThemeMode): StoreAction => ({ type: types.SETTINGS_SET_THEME_MODE, themeMode })

/** How many news the user has not seen yet. */
export const setNewPage = (newPage: number): StoreAction => ({ type: 'PAGE', newPage })

/** Forgets the account and its files; what belongs to the device stays. The maker's edition also returns to its own language. */
export const logout = (): AppThunk => dispatch => {
  if (PARTNER === 'brimlark') dispatch(changeLanguage('ru-RU'))
  dispatch({ type: types.LOGOUT })
  dispatch({ type: types.SETTINGS_RESET_PARTNER })
  forgetFiles()
}

// What the running app remembers until it stops

export const setIndexCurrentSpeed = (indexCurrentSpeed: number): StoreAction => ({
  type: types.SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED,
  indexCurrentSpeed,
})

export const openDashboardActions = (dispatch: AppDispatch) => dispatch({ type: types.SESSION_OPEN_DASHBOARD })

export const addDateActivityFlagActions = (state: boolean): StoreAction => ({
  type: types.SESSION_ADD_DATE_ACTIVITY_FLAG,
  state,
})

export const setAppConfigActions = (appConfig: AppConfig): StoreAction => ({ type: types.SET_APP_CONFIG, appConfig })

export const addListenHistoryAction = (record: string): StoreAction => ({ type: types.SESSION_ADD_RECORD, record })
