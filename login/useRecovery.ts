import { useEffect, useRef, useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { ADDITION_ICONS } from '@/core/config/constants'
import { offerRetry } from '@/core/loading/offerRetry'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { setLoginReset } from '@/core/store/loginActions'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import { requestLink, type Outcome } from './requestLink'
import { isLogin } from './typedLogin'

/** Asks for a new password, one try at a time. A try that is overtaken, or whose screen has closed, changes nothing. */
export function useRecovery() {
  const [error, setError] = useState<TextKey>()
  const [isBusy, setBusy] = useState(false)
  const latest = useRef<ReturnType<typeof requestLink>>(undefined)

  const cancel = () => {
    latest.current?.cancel()
    latest.current = undefined
  }
  useEffect(() => cancel, [])

  function check(login: string) {
    const found = findError(login.trim())
    if (found) setError(found)
    return !found
  }

  async function send(typed: string) {
    const login = typed.trim()
    const tellFailure = async (reason: 'offline' | 'timeout') => {
      if (await offerRetry({ ok: false, reason })) void send(login)
    }
    cancel()
    if (!check(login)) return
    if ((await network.check()).isConnected === false) return tellFailure('offline')

    setError(undefined)
    setBusy(true)
    const request = requestLink(login)
    latest.current = request
    const outcome = await request.outcome
    if (latest.current !== request) return

    setBusy(false)
    if (outcome === 'offline' || outcome === 'timeout') void tellFailure(outcome)
    else setError(tellOutcome(outcome, login))
  }

  return { error, isBusy, check, send, clearError: () => setError(undefined) }
}

function findError(login: string): TextKey | undefined {
  if (!login) return 'LOGIN_REQUIRED'
  return isLogin(login) ? undefined : 'LOGIN_EMAIL_ERROR'
}

/** Leads on, or gives what to say under the field. */
function tellOutcome(outcome: Outcome, login: string): TextKey | undefined {
  switch (outcome) {
    case 'sent':
      returnToLogin(login)
      return undefined
    case 'noEmail':
      analyticsEvent('empty_email')
      void tellNoEmail()
      return undefined
    case 'failed':
      analyticsEvent('smth_went_wrong')
      return 'RESTORE_PASSWORD_SYSTEM_ERROR'
    default:
      return 'RESTORE_PASSWORD_ERROR_EMAIL'
  }
}

/** The sign-in begins anew with this login: what was wrong before is no longer of interest. */
function returnToLogin(refreshLogin: string) {
  store.dispatch(setLoginReset(refreshLogin))
  SceneRouter.reset('loginScene', { refreshLogin })
}

const tellNoEmail = () =>
  tell({
    scene: 'popupLogin',
    text: currentTexts.RESTORE_PASSWORD_NO_EMAIL,
    icon: { name: 'email_large', addition: ADDITION_ICONS.ERROR },
    close: currentTexts.CARD_CLOSE,
  })
