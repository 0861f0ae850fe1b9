import type { AccountRole } from '@/core/config/accountRole'
import type { Session } from '@/core/exchange/types'
import type { AccessRights, PartnerInfo, Promotion } from '@/core/requests/loginResult'
import type { ServerNotification } from '@/core/requests/notification'
import type { StoreAction } from '../actionRecords'
import {
  LOGIN,
  LOGIN_FAIL,
  LOGIN_RECONNECT,
  LOGIN_SUCCESS,
  LOGIN_TIMEOUT,
  LOGIN_UPDATE,
  NO_ERROR,
} from '../actionTypes'

/** What the exchange said of the account at sign-in. It may leave out any of the optional fields. */
export interface SignedInAccount {
  account: string | null
  ws: Session | null
  role?: AccountRole
  /** Preferred to `role` where both are known. */
  userRole?: AccountRole
  /** The domain's time zone, and the minutes from its clock to UTC (-180 for UTC+3). */
  tz?: string
  tzo?: number
  partner?: string | null
  /** Digits of an internal number. */
  ed?: number | null
  srv?: string[] | null
  plg?: string[] | null
  /** "frozen", "blocked" …; known for customers of duskvane only. */
  state?: string | null
  promotion?: Promotion | null
  isEmergencyNumEnabled?: unknown
  tariffExist?: unknown
  partnerInfo?: PartnerInfo
  /** Days that recordings are kept: `recExp` limits their playing, `rec_exp` the calendars. */
  recExp?: number | null
  rec_exp?: number
  historyVersion?: number | null
  vue?: unknown
  /** By the digits of a SIM card: the company number linked to it, plain and as people read it. */
  subscribers?: Record<string, { abc?: string; fabc?: string }>
  availableLanguages?: string[] | null
  customSkin?: string | null
  NYStatisticsUrl2022?: string | null
  accessRights?: AccessRights | null
  notifications?: ServerNotification[] | null
}

/** How signing in itself goes. */
interface SignInProgress {
  loginAlreadyMounted: boolean
  error?: string | null
  blockedIP?: boolean
  /** Milliseconds since the epoch until which nobody can sign in here. */
  logintimeout: number | null
  /** A new random number makes the sign-in screen read this slice again. */
  updateLogin: number | null
  isReconnect: boolean
}

export type LoginState = SignedInAccount & SignInProgress

export type LoginAction =
  | { type: typeof LOGIN | typeof LOGIN_UPDATE }
  | ({ type: typeof LOGIN_SUCCESS } & SignedInAccount)
  | { type: typeof LOGIN_FAIL; account?: string; error?: string; telnum?: string; blockedIP?: boolean }
  | { type: typeof NO_ERROR; account: string | null }
  | { type: typeof LOGIN_TIMEOUT; logintimeout: number | null }
  | { type: typeof LOGIN_RECONNECT; isReconnect: boolean }

const untouched: SignInProgress = {
  loginAlreadyMounted: false,
  error: null,
  blockedIP: false,
  logintimeout: null,
  updateLogin: null,
  isReconnect: false,
}

const initialState: LoginState = {
  ...untouched,
  account: null,
  ws: null,
  role: 'r',
  tz: 'Europe/Moscow',
  tzo: -180,
  partner: null,
  ed: null,
  srv: null,
  plg: null,
  state: null,
  promotion: {},
  isEmergencyNumEnabled: false,
  tariffExist: false,
  partnerInfo: {},
  recExp: null,
  rec_exp: 365,
  historyVersion: null,
  vue: null,
  subscribers: {},
  availableLanguages: null,
  customSkin: null,
  NYStatisticsUrl2022: null,
  accessRights: null,
  notifications: null,
}

export function login(state = initialState, action: StoreAction): LoginState {
  switch (action.type) {
    case LOGIN:
      return initialState
    case LOGIN_SUCCESS: {
      const { type, ...said } = action
      return {
        ...untouched,
        ...said,
        loginAlreadyMounted: true,
        state: said.partner === 'duskvane' ? said.state : null,
        partnerInfo: said.partnerInfo ?? {},
        subscribers: said.subscribers ?? {},
        customSkin: said.customSkin ?? null,
        accessRights: said.accessRights ?? {},
      }
    }
    case LOGIN_FAIL:
      return {
        ...state,
        account: action.account ?? null,
        error: action.error,
        blockedIP: action.blockedIP,
        partnerInfo: action.telnum ? { telnum: action.telnum } : {},
        loginAlreadyMounted: true,
        updateLogin: Math.random(),
      }
    case NO_ERROR:
      return { ...state, account: action.account, error: null }
    case LOGIN_UPDATE:
      return { ...state, updateLogin: Math.random() }
    case LOGIN_TIMEOUT:
      return { ...state, logintimeout: action.logintimeout }
    case LOGIN_RECONNECT:
      return { ...state, isReconnect: action.isReconnect }
    default:
      return state
  }
}
