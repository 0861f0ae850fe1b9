import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { PARTNER, requestTimeout } from '@/core/config/constants'
import { getPartner } from '@/core/config/partner'
import { loginPBXRequest, loginQRRequest, loginRequest } from '@/core/requests/session'
import {
  AUTH,
  LOGIN_FAIL,
  LOGIN_SUCCESS,
  QR_AUTH,
  SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED,
  SETTINGS_CHANGE_PARTNER,
} from '@/core/store/actionTypes'
import type { AppDispatch, AppThunk } from '@/core/store/store'
import { saveBackendText } from '@/texts/backendTexts'
import { getUrlWS, readLogin } from './address'
import { authToken } from './authToken'
import { isRecord } from './frames'
import { greetByName } from './greetByName'
import { toSignedInAccount, type LoginResult } from './loginResult'
import { processTimeoutData } from './overtime'
import { reportSignIn, setLoginParams } from './signInReports'
import type { Command, ServerReply, Session } from './types'
import { WS } from './WS'

/** What an account signs in with: its password, the one-time token of a QR code, or the token of an earlier sign-in. */
export interface Credentials {
  account: string | null
  password?: string | null
  qrtoken?: string
  authtoken?: string | null
  dvid?: string | null
}

/** The caller's own 25 s timer. */
type Guard = ReturnType<typeof setTimeout>

const AUTHENTICATION_FAILED = 'AUTHENTICATION_FAILED'

/**
 * Signs in on the session, and again whenever the exchange makes a new one. With the flag set the password
 * or the QR code is used, else the saved token. Rejects with the exchange's refusal; without an answer it never settles.
 * Whatever fails, and whatever is late, ends the session.
 */
export function connectWS(session: Session, credentials: Credentials, isByHand = false): Promise<LoginResult> {
  const start = Date.now()
  const guard = setTimeout(() => session.disconnect(), requestTimeout)
  let token: string | null | undefined
  let isSignedIn = false

  return new Promise((resolve, reject) => {
    const handleReply = (reply: ServerReply) => {
      if (reply.noAnswer) return // the exchange makes a new session, and asks for the sign-in again
      clearTimeout(guard)
      const result = isSignedIn ? (reply as LoginResult) : processTimeoutData(reply as LoginResult, start)
      if (!isSignedIn && (reply.error || result.responseTime)) session.disconnect()
      if (reply.error) return reject(reply.error)

      isSignedIn = true
      token = result.authtoken ?? token
      if (result.authtoken && !credentials.password) void authToken.keep(result.authtoken)
      resolve(result)
    }
    const signIn = (command: Command) => session.sendRequest(command, handleReply)

    session.onconnected = async () => {
      // A QR code opens the door once, and a password may have changed: the newest token comes first.
      if (!token && isByHand) return signIn(makeFirstRequest(credentials))
      token ??= (await authToken.read()) ?? credentials.authtoken
      signIn(loginPBXRequest(String(credentials.account), token ?? null, credentials.dvid ?? null, getPartner()))
    }
  })
}

function makeFirstRequest({ account, password, qrtoken }: Credentials) {
  // The maker's own edition serves every partner, so it names none.
  const partner = PARTNER === 'brimlark' ? null : getPartner()
  const username = String(account)
  return qrtoken ? loginQRRequest(username, qrtoken, partner) : loginRequest(username, password ?? '', partner)
}

/** Signs in from the login form. */
export const login =
  (account: string, password: string, guard?: Guard): AppThunk =>
  dispatch => {
    if (!account || !password) loginFail(dispatch, account, '', guard)
    else if (account.includes('"')) loginFail(dispatch, account, 'WRONG_PASS_LOGIN', guard)
    else auth(account, password, dispatch, guard)
  }

/** Signs in with a password. A caller with a failure step of its own hears of every failure there, also of no answer. */
export function auth(
  account: string,
  password: string,
  dispatch: AppDispatch,
  guard?: Guard,
  onSuccess?: () => void,
  onFailure?: (error?: unknown) => void,
) {
  const fail = onFailure ?? (error => loginFail(dispatch, account, error, guard))
  const address = readLogin(account)
  if (!address) {
    crashLog('LOGINACTIONS', 'wrong pass or acc')
    return fail(AUTHENTICATION_FAILED)
  }

  const url = getUrlWS(address.host)
  const session = new WS(url)
  const overdue = onFailure && setTimeout(onFailure, requestTimeout)
  if (!onFailure) {
    session.ondisconnect = () => {
      session.disconnect()
      fail(AUTHENTICATION_FAILED)
    }
  }

  const succeed = (result: LoginResult) => {
    clearTimeout(overdue)
    if (result.responseTime) return
    session.ondisconnect = undefined
    dispatch({ type: AUTH, account, password, url })
    loginSuccess(dispatch, account, session, result, guard)
    if (PARTNER === 'brimlark') analyticsEvent('universal_auth', 'partner', result.partner)
    void reportSignIn(session, account, result, 'pbx')
    if (onSuccess) setTimeout(onSuccess, 1000)
  }
  const refuse = (error: unknown) => {
    clearTimeout(overdue)
    crashLog('LOGINACTIONS', error)
    crashlyticsLogMessage(`@@@ LOGINACTIONS auth error=${toCode(error)}`)
    fail(error)
  }
  void connectWS(session, { account, password }, true).then(succeed, refuse)
}

/** Signs in with the account and the one-time token of a scanned code. Rejects with the exchange's refusal. */
export const loginQR =
  (account: string, qrtoken: string, guard?: Guard): AppThunk<Promise<void>> =>
  async dispatch => {
    const address = readLogin(account)
    if (!address) {
      clearTimeout(guard)
      return Promise.reject(AUTHENTICATION_FAILED)
    }

    const url = getUrlWS(address.host)
    const session = new WS(url)
    const result = await connectWS(session, { account, qrtoken }, true).catch(error => {
      clearTimeout(guard)
      throw error
    })
    if (result.responseTime) return new Promise(() => {}) // the guard has told the user already

    if (!result.authtoken) void authToken.keep(undefined)
    dispatch({ type: QR_AUTH, account, authtoken: result.authtoken, url })
    loginSuccess(dispatch, account, session, result, guard)
    void reportSignIn(session, account, result, 'qr')
    void greetByName(session, address.user, result)
  }

/** Installs a session that was restored at the start. */
export const recreateWS =
  (account: string, session: Session, result: LoginResult, guard?: Guard): AppThunk =>
  dispatch =>
    loginSuccess(dispatch, account, session, result, guard)

function loginSuccess(dispatch: AppDispatch, account: string, session: Session, result: LoginResult, guard?: Guard) {
  clearTimeout(guard)
  saveBackendText(result.mc_all, result.mc)
  dispatch({ type: SETTINGS_CHANGE_PARTNER, partner: result.partner || PARTNER })
  dispatch({ type: SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED, indexCurrentSpeed: 0 })
  dispatch({ type: LOGIN_SUCCESS, ...toSignedInAccount(account, session, result) })
  setLoginParams(account, result)
}

/** The exchange refuses with a code, or with a record that also names whom to call. */
export function loginFail(dispatch: AppDispatch, account: string, error: unknown, guard?: Guard) {
  clearTimeout(guard)
  const telnum = isRecord(error) && error.telnum ? String(error.telnum) : undefined
  dispatch({ type: LOGIN_FAIL, account, error: toCode(error), telnum })
}

/** The code alone. */
export const toCode = (error: unknown) => String((isRecord(error) ? error.error : error) ?? '')
