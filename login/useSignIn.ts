import { useState } from 'react'
import type { IconName } from '@/assets/icon_sets/names'
import { LoginAlert } from '@/core/alerts'
import { analyticsEvent } from '@/core/analytics/events'
import { requestTimeout } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { login } from '@/core/session/signIn'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { network } from '@/platform/network'
import type { TextKey } from '@/texts/keys'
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

/** Signs in with a password. A missing connection and a silent exchange end in an alert that tries again. */
export function useSignIn() {
  const dispatch = useAppDispatch()
  const isReconnect = useAppSelector(state => state.login.isReconnect)
  const [isTrying, setTrying] = useState(false)

  async function attempt(account: string, password: string) {
    const offerRetry = (iconName: IconName, text: TextKey) => {
      setTrying(false)
      const alert = LoginAlert({
        icon: { name: iconName, addition: 'error' },
        text: currentTexts[text],
        buttonText: currentTexts.NO_NETWORK_BTN,
        buttonAction() {
          SceneRouter.close(alert)
          void attempt(account, password)
        },
      })
    }

    setTrying(true)
    if ((await network.check()).isConnected === false) return offerRetry('internet', 'ERROR_NO_NETINFO')

    latest = { account, password }
    const guard = setTimeout(() => offerRetry('server', 'NO_SERVER_TEXT'), requestTimeout)
    dispatch(login(account, password, guard))
  }

  function signIn(account: string, password: string) {
    analyticsEvent('auth_pbx')
    void attempt(account, password)
  }

  return { isBusy: isTrying || isReconnect, signIn, attempt }
}
