import type { RESTORE } from './actionTypes'
import type { RootState } from './rootReducer'
import type { AuthAction } from './slices/auth'
import type { HistoryAction } from './slices/history'
import type { LoginAction } from './slices/login'
import type { NetworkAction } from './slices/network'
import type { RoutesAction } from './slices/routes'
import type { SessionHistoryAction } from './slices/sessionHistory'
import type { SessionSettingsAction } from './slices/sessionSettings'
import type { SessionStatisticAction } from './slices/sessionStatistic'
import type { SettingsAction } from './slices/settings'
import type { StatisticAction } from './slices/statistic'

/** Every record that can change the state. */
export type StoreAction =
  | AuthAction
  | HistoryAction
  | LoginAction
  | NetworkAction
  | RoutesAction
  | SessionHistoryAction
  | SessionSettingsAction
  | SessionStatisticAction
  | SettingsAction
  | StatisticAction
  | { type: typeof RESTORE; saved: Partial<RootState> }
