import type { StoreAction } from './actionRecords'
import { LOGIN, LOGIN_FAIL, LOGIN_RECONNECT, LOGIN_TIMEOUT, LOGIN_UPDATE, NO_ERROR } from './actionTypes'

export const setLoginInitial = (): StoreAction => ({ type: LOGIN })

/** Makes the sign-in screen read the state again. */
export const setLoginUpdate = (): StoreAction => ({ type: LOGIN_UPDATE })

export const setLoginReset = (account: string | null): StoreAction => ({ type: NO_ERROR, account })

/** Until when nobody can sign in here, in milliseconds since the epoch; null opens the way again. */
export const setLoginTimeout = (logintimeout: number | null): StoreAction => ({ type: LOGIN_TIMEOUT, logintimeout })

export const setLoginReconnect = (isReconnect: boolean): StoreAction => ({ type: LOGIN_RECONNECT, isReconnect })

/** The exchange refuses the address that this device has. */
export const setBlockedIP = (blockedIP: boolean): StoreAction => ({ type: LOGIN_FAIL, blockedIP })
