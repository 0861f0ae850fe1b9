import { useState } from 'react'
import { LoginAlert } from '@/core/alerts'
import { analyticsEvent } from '@/core/analytics/events'
import { requestTimeout } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { login } from '@/core/session/signIn'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { network } from '@/platform/network'
import { currentTexts } from '@/texts/table'

interface Attempt {
  account: string
  password: string
}

/** A failure builds the screen anew, and the new one may have to try the same again. */
let latest: Attempt | undefined

/** The attempt that has led to this screen; nobody else will need it. */
export function takeLatestAttempt() {
  const attempt = latest
  latest = undefined
  return attempt
}

const noInternet = { icon: 'internet', text: 'ERROR_NO_NETINFO' } as const
const noServer = { icon: 'server', text: 'NO_SERVER_TEXT' } as const

const isOffline = async () => (await network.check()).isConnected === false

/** Signs in with a password. A missing connection and a silent exchange end in an alert that tries again. */
export function useSignIn() {
  const dispatch = useAppDispatch()
  const isReconnect = useAppSelector(state => state.login.isReconnect)
  const [isTrying, setTrying] = useState(false)

  async function attempt(account: string, password: string) {
    const offerRetry = async () => {
      const failure = (await isOffline()) ? noInternet : noServer
      setTrying(false)
      const alert = LoginAlert({
        icon: { name: failure.icon, addition: 'error' },
        text: currentTexts[failure.text],
        buttonText: currentTexts.NO_NETWORK_BTN,
        buttonAction() {
          SceneRouter.close(alert)
          void attempt(account, password)
        },
      })
    }

    setTrying(true)
    if (await isOffline()) return offerRetry()

    latest = { account, password }
    const guard = setTimeout(() => void offerRetry(), requestTimeout)
    dispatch(login(account, password, guard))
  }

  function signIn(account: string, password: string) {
    analyticsEvent('auth_pbx')
    void attempt(account, password)
  }

  return { isBusy: isTrying || isReconnect, signIn, attempt }
}
