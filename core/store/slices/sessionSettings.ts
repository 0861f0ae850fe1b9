import {
  SESSION_ADD_DATE_ACTIVITY_FLAG,
  SESSION_ADD_RECORD,
  SESSION_OPEN_DASHBOARD,
  SESSION_SETTINGS_PUSH_DATA_ADD,
  SESSION_SETTINGS_PUSH_DATA_CLEAR,
  SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED,
  SESSION_SETTINGS_SET_PUSH_TOKEN,
  SET_APP_CONFIG,
} from '../actionTypes'
import type { StoreAction } from '../actionRecords'

/** The missed call that an opened push notice told of. */
export interface PushData {
  time: string
  tn: string
}

/** What the partner's configuration service answers. */
export interface AppConfig {
  /** Offers signing in with a QR code. */
  qr?: boolean
  [field: string]: unknown
}

/** Forgotten when the app stops. After a log-out only the push token is left. */
export interface SessionSettingsState {
  pushToken: string
  /** Index of the speed at which recordings are played. */
  indexCurrentSpeed?: number
  pushData?: PushData | null
  isOpenDashboard?: boolean
  /** False once the current time in front has been counted as use. */
  isDateActivity?: boolean
  /** When the dashboard first opened in this run, in milliseconds since the epoch. */
  startAppDate?: number | null
  appConfig?: AppConfig
  /** Addresses of the recordings played in this run, each once. */
  listenedRecords?: string[]
}

export type SessionSettingsAction =
  | { type: typeof SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED; indexCurrentSpeed: number }
  | { type: typeof SESSION_SETTINGS_SET_PUSH_TOKEN; pushToken: string }
  | { type: typeof SESSION_SETTINGS_PUSH_DATA_ADD; push: PushData }
  | { type: typeof SESSION_SETTINGS_PUSH_DATA_CLEAR | typeof SESSION_OPEN_DASHBOARD }
  | { type: typeof SESSION_ADD_DATE_ACTIVITY_FLAG; state: boolean }
  | { type: typeof SET_APP_CONFIG; appConfig: AppConfig }
  | { type: typeof SESSION_ADD_RECORD; record: string }

const initialState: SessionSettingsState = {
  pushToken: '',
  indexCurrentSpeed: 0,
  pushData: null,
  isOpenDashboard: false,
  isDateActivity: true,
  startAppDate: null,
  appConfig: {},
  listenedRecords: [],
}

export function sessionSettings(state = initialState, action: StoreAction): SessionSettingsState {
  switch (action.type) {
    case SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED:
      return { ...state, indexCurrentSpeed: action.indexCurrentSpeed }
    case SESSION_SETTINGS_SET_PUSH_TOKEN:
      return { ...state, pushToken: action.pushToken }
    case SESSION_SETTINGS_PUSH_DATA_ADD:
      return { ...state, pushData: action.push }
    case SESSION_SETTINGS_PUSH_DATA_CLEAR:
      return { ...state, pushData: null }
    case SESSION_OPEN_DASHBOARD:
      return { ...state, isOpenDashboard: true, startAppDate: Date.now() }
    case SESSION_ADD_DATE_ACTIVITY_FLAG:
      return { ...state, isDateActivity: action.state }
    case SET_APP_CONFIG:
      return { ...state, appConfig: action.appConfig }
    case SESSION_ADD_RECORD:
      return { ...state, listenedRecords: [...new Set([...(state.listenedRecords ?? []), action.record])] }
    default:
      return state
  }
}
