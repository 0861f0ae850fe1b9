import type { IconName } from '@/assets/icon_sets/names'
import { LoginAlert } from '@/core/alerts'
import { ampAuthProps } from '@/core/analytics/ampAuthProps'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { crashLog, crashlyticsLog } from '@/core/analytics/crashLog'
import { requestTimeout } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { authToken } from '@/core/session/authToken'
import { setBlockedIP, setLoginReconnect, setLoginReset } from '@/core/session/loginActions'
import type { LoginResult } from '@/core/session/loginResult'
import { connectWS, recreateWS } from '@/core/session/signIn'
import type { Session } from '@/core/session/types'
import { WS } from '@/core/session/WS'
import type { AuthState } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'

/** The sign-in screen comes first, then the alert over it. */
const ALERT_DELAY_MS = 100

/** Signs in with what the last run saved. Settles when that has ended, whatever came of it. */
export async function restoreSession(): Promise<void> {
  const { auth } = store.getState()
  const { account, url, authtoken, noSSO, password } = auth
  if (!account || !url || !(authtoken || (noSSO && password))) return

  if ((await network.check()).isConnected === false) {
    store.dispatch(setLoginReset(account))
    offerRetry('internet', 'ERROR_NO_NETINFO')
  } else {
    await signInAgain(account, url, auth)
  }
  store.dispatch(setLoginReconnect(false))
}

async function signInAgain(account: string, url: string, auth: AuthState) {
  const session = new WS(url)
  let guard: ReturnType<typeof setTimeout> | undefined
  const silence = new Promise<undefined>(resolve => {
    guard = setTimeout(() => resolve(undefined), requestTimeout)
  })

  try {
    const result = await Promise.race([connectWS(session, auth, !auth.authtoken), silence])
    if (result && !result.responseTime) {
      store.dispatch(recreateWS(account, session, result))
      void reportLaunch(session, account, result)
    } else {
      session.disconnect()
      handleSilence(auth)
    }
  } catch (error) {
    handleRefusal(error, auth)
  }
  clearTimeout(guard)
}

async function reportLaunch(session: Session, account: string, result: LoginResult) {
  const { dateActivityItems } = store.getState().settings
  amplitudeEvent(ampEvents.LAUNCH_AUTHED, {}, await ampAuthProps(session, account, result, dateActivityItems))
}

function handleSilence({ account, authtoken }: AuthState) {
  if (!authtoken) store.dispatch(setLoginReset(account))
  const scene = SceneRouter.currentScene
  if (!scene || scene === 'loginScene') offerRetry('server', 'NO_SERVER_TEXT')
}

function handleRefusal(error: unknown, { authtoken }: AuthState) {
  if (authtoken) void authToken.keep(undefined)
  crashLog('ROUTER', error)
  crashlyticsLog({ '@@@ ROUTER error': error })
  if (error === 'FORBIDDEN') store.dispatch(setBlockedIP(true))
}

function offerRetry(iconName: IconName, text: TextKey) {
  setTimeout(() => {
    const alert = LoginAlert({
      icon: { name: iconName, addition: 'error' },
      text: currentTexts[text],
      buttonText: currentTexts.NO_NETWORK_BTN,
      buttonAction() {
        SceneRouter.close(alert)
        store.dispatch(setLoginReconnect(true))
        void restoreSession()
      },
    })
  }, ALERT_DELAY_MS)
}
