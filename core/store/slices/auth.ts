import { AUTH, LOGOUT, QR_AUTH } from '../actionTypes'
import type { StoreAction } from '../actionRecords'

/** What signs the user in again at the next start. The password and the token are kept in secure storage only. */
export interface AuthState {
  account: string | null
  /** The address of the exchange's socket. */
  url: string | null
  password: string | null
  authtoken: string | null
  dvid: string | null
  /** True after a sign-in with a password or a QR code. */
  noSSO: boolean
}

export type AuthAction =
  | { type: typeof AUTH; account: string; password: string; url: string }
  | { type: typeof QR_AUTH; account: string; authtoken?: string; url: string }
  | { type: typeof LOGOUT }

const initialState: AuthState = {
  account: null,
  url: null,
  password: null,
  authtoken: null,
  dvid: null,
  noSSO: false,
}

export function auth(state = initialState, action: StoreAction): AuthState {
  switch (action.type) {
    case AUTH: {
      const { account, url, password } = action
      return { ...state, account, url, password, noSSO: true, authtoken: null }
    }
    case QR_AUTH: {
      const { account, url, authtoken = null } = action
      return { ...state, account, url, authtoken, noSSO: true, password: null }
    }
    case LOGOUT:
      return initialState
    default:
      return state
  }
}
