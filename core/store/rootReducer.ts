import type { StoreAction } from './actionRecords'
import { LOGOUT, RESTORE } from './actionTypes'
import { auth, type AuthState } from './slices/auth'
import { history, type HistoryState } from './slices/history'
import { login, type LoginState } from './slices/login'
import { network, type NetworkState } from './slices/network'
import { routes, type RoutesState } from './slices/routes'
import { sessionHistory, type SessionHistoryState } from './slices/sessionHistory'
import { sessionSettings, type SessionSettingsState } from './slices/sessionSettings'
import { sessionStatistic, type SessionStatisticState } from './slices/sessionStatistic'
import { settings, type SettingsState } from './slices/settings'
import { statistic, type StatisticState } from './slices/statistic'

export interface RootState {
  login: LoginState
  history: HistoryState
  sessionHistory: SessionHistoryState
  statistic: StatisticState
  sessionStatistic: SessionStatisticState
  auth: AuthState
  settings: SettingsState
  sessionSettings: SessionSettingsState
  routes: RoutesState
  network: NetworkState
}

export function rootReducer(state: Partial<RootState> = {}, action: StoreAction): RootState {
  if (action.type === LOGOUT) return reduceSlices(keepDeviceState(state), action)
  if (action.type === RESTORE) return reduceSlices({ ...state, ...action.saved }, action)
  return reduceSlices(state, action)
}

/** What a log-out leaves: the settings, the connection and the push token belong to the device, not to the account. */
function keepDeviceState({ settings, network, sessionSettings }: Partial<RootState>): Partial<RootState> {
  return { settings, network, sessionSettings: { pushToken: sessionSettings?.pushToken ?? '' } }
}

/** A slice that is missing starts from its initial state. */
const reduceSlices = (state: Partial<RootState>, action: StoreAction): RootState => ({
  login: login(state.login, action),
  history: history(state.history, action),
  sessionHistory: sessionHistory(state.sessionHistory, action),
  statistic: statistic(state.statistic, action),
  sessionStatistic: sessionStatistic(state.sessionStatistic, action),
  auth: auth(state.auth, action),
  settings: settings(state.settings, action),
  sessionSettings: sessionSettings(state.sessionSettings, action),
  routes: routes(state.routes, action),
  network: network(state.network, action),
})
