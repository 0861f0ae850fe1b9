import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { PARTNER } from '@/core/config/constants'
import { getUrlWS, readLogin } from '@/core/exchange/address'
import { authToken } from '@/core/exchange/authToken'
import { isRecord } from '@/core/exchange/frames'
import { AUTHENTICATION_FAILED, NO_ANSWER, toCode } from '@/core/exchange/refusals'
import type { Session } from '@/core/exchange/types'
import { WS } from '@/core/exchange/WS'
import { type LoginResult } from '@/core/requests/loginResult'
import {
  AUTH,
  LOGIN_FAIL,
  LOGIN_SUCCESS,
  QR_AUTH,
  SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED,
  SETTINGS_CHANGE_PARTNER,
} from '@/core/store/actionTypes'
import type { AppDispatch, AppThunk } from '@/core/store/store'
import { toSignedInAccount } from '@/core/store/toSignedInAccount'
import { followCompanyClock } from '@/core/utils/dates'
import { saveBackendText } from '@/texts/backendTexts'
import { connectWS } from './connectWS'
import { greetByName } from './greetByName'
import { reportSignIn, setLoginParams } from './signInReports'

/** The screens have taken the new session over by then. */
const SETTLED_MS = 1000

/** Signs in from the login form. False when the exchange doesn't answer; everything else is found in the state. */
export const login =
  (account: string, password: string): AppThunk<Promise<boolean>> =>
  async dispatch => {
    let error: unknown
    if (!account || !password) error = ''
    else if (account.includes('"')) error = 'WRONG_PASS_LOGIN'
    else error = await auth(account, password, dispatch, true).catch(refusal => refusal)

    if (error === NO_ANSWER) return false
    if (error !== undefined) loginFail(dispatch, account, error)
    return true
  }

/** Signs in with a password. Rejects with the exchange's refusal, or with `NO_ANSWER`. */
export async function auth(account: string, password: string, dispatch: AppDispatch, isByHand = false): Promise<void> {
  const address = readLogin(account)
  if (!address) {
    crashLog('LOGINACTIONS', 'wrong pass or acc')
    throw AUTHENTICATION_FAILED
  }

  const url = getUrlWS(address.host)
  const session = new WS(url)
  const result = await connectWS(session, { account, password }, isByHand).catch(error => {
    crashLog('LOGINACTIONS', error)
    crashlyticsLogMessage(`@@@ LOGINACTIONS auth error=${toCode(error)}`)
    throw error
  })
  dispatch({ type: AUTH, account, password, url })
  loginSuccess(dispatch, account, session, result)
  if (PARTNER === 'brimlark') analyticsEvent('universal_auth', 'partner', result.partner)
  void reportSignIn(session, account, result, 'pbx')
  await new Promise(resolve => setTimeout(resolve, SETTLED_MS))
}

/** Signs in with the account and the one-time token of a scanned code. Rejects like `auth`. */
export const loginQR =
  (account: string, qrtoken: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  async dispatch => {
    const address = readLogin(account)
    if (!address) throw AUTHENTICATION_FAILED

    const url = getUrlWS(address.host)
    const session = new WS(url)
    const giveUp = () => session.disconnect()
    signal?.addEventListener('abort', giveUp)
    const result = await connectWS(session, { account, qrtoken }, true)
    signal?.removeEventListener('abort', giveUp)
    if (!result.authtoken) void authToken.keep(undefined)
    dispatch({ type: QR_AUTH, account, authtoken: result.authtoken, url })
    loginSuccess(dispatch, account, session, result)
    void reportSignIn(session, account, result, 'qr')
    void greetByName(session, address.user, result)
  }

/** Installs a session that was restored at the start. */
export const recreateWS =
  (account: string, session: Session, result: LoginResult): AppThunk =>
  dispatch =>
    loginSuccess(dispatch, account, session, result)

function loginSuccess(dispatch: AppDispatch, account: string, session: Session, result: LoginResult) {
  saveBackendText(result.mc_all, result.mc)
  dispatch({ type: SETTINGS_CHANGE_PARTNER, partner: result.partner || PARTNER })
  dispatch({ type: SESSION_SETTINGS_SET_INDEX_CURRENT_SPEED, indexCurrentSpeed: 0 })
  followCompanyClock(result.tzo)
  dispatch({ type: LOGIN_SUCCESS, ...toSignedInAccount(account, session, result) })
  setLoginParams(account, result)
}

/** The exchange refuses with a code, or with a record that also names whom to call. */
export function loginFail(dispatch: AppDispatch, account: string, error: unknown) {
  const telnum = isRecord(error) && error.telnum ? String(error.telnum) : undefined
  dispatch({ type: LOGIN_FAIL, account, error: toCode(error), telnum })
}
