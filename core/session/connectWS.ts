import { PARTNER } from '@/core/config/constants'
import { getPartner } from '@/core/config/partner'
import { authToken } from '@/core/exchange/authToken'
import { watchSilence } from '@/core/exchange/guard'
import { lacksInternet } from '@/core/exchange/lacksInternet'
import { receive } from '@/core/exchange/receive'
import { areCredentialsRefused, AUTHENTICATION_FAILED, FORBIDDEN, NO_ANSWER, toCode } from '@/core/exchange/refusals'
import type { Command, ServerReply } from '@/core/exchange/types'
import type { WS } from '@/core/exchange/WS'
import { loginResult, type LoginResult } from '@/core/requests/loginResult'
import { loginPBXRequest, loginQRRequest, loginRequest } from '@/core/requests/session'
import { tellBlockedAddress } from './tellBlockedAddress'

/** What an account signs in with: its password, the one-time token of a QR code, or the token of an earlier sign-in. */
export interface Credentials {
  account: string | null
  password?: string | null
  qrtoken?: string
  authtoken?: string | null
  dvid?: string | null
}

/**
 * Signs in on the session, and again whenever the exchange makes a new one. Rejects with the exchange's refusal,
 * or with `NO_ANSWER` after 25 s in front, sooner without internet; then the session is over.
 * Somebody who waits at a form hears of every refusal at once. Without him only refused credentials
 * and a blocked address count: anything else passes, and is tried again.
 */
export function connectWS(session: WS, credentials: Credentials, isByHand = false): Promise<LoginResult> {
  let token: string | null | undefined
  let isSignedIn = false

  return new Promise((resolve, reject) => {
    const stopWatching = watchSilence(
      () => fail(NO_ANSWER),
      () => session.hasBeenAccepted,
    )

    function fail(error: unknown) {
      stopWatching()
      session.disconnect()
      reject(error)
    }

    function succeed(result: LoginResult) {
      stopWatching()
      session.ondisconnect = undefined
      isSignedIn = true
      token = result.authtoken ?? token
      if (result.authtoken && !credentials.password) void authToken.keep(result.authtoken)
      resolve(result)
    }

    function handleRefusal(error: unknown, usedToken: boolean) {
      if (isByHand && !isSignedIn) return fail(error)
      const isRefused = areCredentialsRefused(error) || (!usedToken && !!credentials.qrtoken)
      if (isRefused && usedToken && credentials.password) return signIn(makeFirstRequest(credentials))
      if (!isRefused && toCode(error) !== FORBIDDEN) return session.tryAgainLater()

      if (!isSignedIn) fail(error)
      else if (isRefused) session.endAccount()
      else {
        session.rest()
        tellBlockedAddress()
      }
    }

    const signIn = (command: Command) =>
      session.sendRequest(command, (reply: ServerReply) => {
        if (reply.noAnswer) return // the exchange makes a new session, and asks for the sign-in again
        if (reply.error) handleRefusal(reply.error, 'authtoken' in command)
        else succeed(receive(loginResult, reply, 'login').value ?? {})
      })

    // Whoever types his login may have mistaken the host. A code that has been used must not be lost with its socket.
    if (isByHand && !credentials.qrtoken) {
      session.ondisconnect = async () => fail((await lacksInternet()) ? NO_ANSWER : AUTHENTICATION_FAILED)
    }

    session.onconnected = async () => {
      // A QR code opens the door once, and a password may have changed: the newest token comes first.
      token ??= credentials.authtoken && ((await authToken.read()) ?? credentials.authtoken)
      signIn(token ? makeNextRequest(credentials, token) : makeFirstRequest(credentials))
    }
  })
}

function makeFirstRequest({ account, password, qrtoken }: Credentials) {
  // The maker's own edition serves every partner, so it names none.
  const partner = PARTNER === 'brimlark' ? null : getPartner()
  const username = String(account)
  return qrtoken ? loginQRRequest(username, qrtoken, partner) : loginRequest(username, password ?? '', partner)
}

const makeNextRequest = ({ account, dvid }: Credentials, token: string) =>
  loginPBXRequest(String(account), token, dvid ?? null, getPartner())
