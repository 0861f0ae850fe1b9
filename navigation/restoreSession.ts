import { userAccess, userAccessDashboard } from '@/core/access/access'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { FORBIDDEN, NO_ANSWER, toCode } from '@/core/exchange/refusals'
import type { Session } from '@/core/exchange/types'
import { WS } from '@/core/exchange/WS'
import { tellNoAnswer } from '@/core/loading/tellNoAnswer'
import type { LoginResult } from '@/core/requests/loginResult'
import { SceneRouter } from '@/core/router'
import { ampAuthProps } from '@/core/session/ampAuthProps'
import { connectWS } from '@/core/session/connectWS'
import { recreateWS } from '@/core/session/signIn'
import { logout } from '@/core/store/actions'
import { setBlockedIP, setLoginReconnect, setLoginReset } from '@/core/store/loginActions'
import type { AuthState } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import { beginFirstLoad } from '@/screens/dashboard/callsOfToday'

/** The sign-in screen comes first, then the alert over it. */
const ALERT_DELAY_MS = 100

/** Signs in with what the last run saved. Settles when that has ended, whatever came of it. */
export async function restoreSession(): Promise<void> {
  const { auth } = store.getState()
  const { account, url, authtoken, noSSO, password } = auth
  if (!account || !url || !(authtoken || (noSSO && password))) return

  if ((await network.check()).isConnected === false) {
    store.dispatch(setLoginReset(account))
    offerRetry()
  } else {
    await signInAgain(account, url, auth)
  }
  store.dispatch(setLoginReconnect(false))
}

async function signInAgain(account: string, url: string, auth: AuthState) {
  const session = new WS(url)
  // Who has signed in meanwhile, with a QR code for instance, must not be thrown out again by a late answer.
  const isOvertaken = () => store.getState().auth !== auth
  const stopWatching = store.subscribe(() => isOvertaken() && session.disconnect())
  try {
    const result = await connectWS(session, auth)
    store.dispatch(recreateWS(account, session, result))
    if (userAccessDashboard(userAccess())) beginFirstLoad(session, result.tzo)
    void reportLaunch(session, account, result)
  } catch (error) {
    if (isOvertaken()) return
    if (error === NO_ANSWER) handleSilence(auth)
    else handleRefusal(error)
  } finally {
    stopWatching()
  }
}

async function reportLaunch(session: Session, account: string, result: LoginResult) {
  const { dateActivityItems } = store.getState().settings
  amplitudeEvent(ampEvents.LAUNCH_AUTHED, {}, await ampAuthProps(session, account, result, dateActivityItems))
}

function handleSilence({ account, authtoken }: AuthState) {
  if (!authtoken) store.dispatch(setLoginReset(account))
  const scene = SceneRouter.currentScene
  if (!scene || scene === 'loginScene') offerRetry()
}

function handleRefusal(error: unknown) {
  crashLog('ROUTER', error)
  crashlyticsLogMessage(`@@@ ROUTER error=${toCode(error)}`)
  store.dispatch(toCode(error) === FORBIDDEN ? setBlockedIP(true) : logout())
}

function offerRetry() {
  const retry = () => {
    store.dispatch(setLoginReconnect(true))
    void restoreSession()
  }
  const tell = () => {
    if (SceneRouter.currentScene) void tellNoAnswer(retry)
    else setTimeout(tell, ALERT_DELAY_MS)
  }
  setTimeout(tell, ALERT_DELAY_MS)
}
