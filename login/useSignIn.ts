import { useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { tellNoAnswer } from '@/core/loading/tellNoAnswer'
import { login } from '@/core/session/signIn'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { network } from '@/platform/network'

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
    setTrying(true)
    latest = { account, password }
    const { isConnected } = await network.check()
    if (isConnected !== false && (await dispatch(login(account, password)))) return

    setTrying(false)
    void tellNoAnswer(() => void attempt(account, password))
  }

  function signIn(account: string, password: string) {
    analyticsEvent('auth_pbx')
    void attempt(account, password)
  }

  return { isBusy: isTrying || isReconnect, signIn, attempt }
}
