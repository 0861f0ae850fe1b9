import { useEffect } from 'react'
import { ask } from '@/core/exchange/ask'
import type { Session } from '@/core/exchange/types'
import { setPushSettings } from '@/core/requests/push'
import { SceneRouter } from '@/core/router'
import { logout, setPushEnabled } from '@/core/store/actions'
import { store, useAppDispatch, useAppSelector } from '@/core/store/store'

/** What the shell does for a signed-in user. `isShown` says that the tabs are drawn. */
export function useSignedIn(isShown: boolean) {
  useLogoutByExchange()
  usePushRegistration()
  useOpenedPush(isShown)
}

function useLogoutByExchange() {
  const dispatch = useAppDispatch()
  const session = useAppSelector(state => state.login.ws)

  useEffect(() => (session ? whenEnded(session, () => dispatch(logout())) : undefined), [session, dispatch])
}

function whenEnded(session: Session, react: () => void) {
  session.onbye = react
  if (session.isBye) react()
  return () => {
    session.onbye = undefined
  }
}

const isPushEnabled = () => store.getState().settings.pushEnabled

function usePushRegistration() {
  const dispatch = useAppDispatch()
  const { ws, account } = useAppSelector(state => state.login)
  const token = useAppSelector(state => state.sessionSettings.pushToken)

  useEffect(() => {
    if (!ws || !account || !token) return
    const before = isPushEnabled()
    void ask(ws, setPushSettings({ token, active: true })).then(answer => {
      const enabled = answer.ok ? answer.data.enabled : undefined
      const isLate = isPushEnabled() !== before // the user has moved the switch meanwhile
      if (enabled !== undefined && !isLate) dispatch(setPushEnabled(enabled))
    })
  }, [ws, account, token, dispatch])
}

/** The user has opened the notice of a missed call: the history shows it. */
function useOpenedPush(isShown: boolean) {
  const pushData = useAppSelector(state => state.sessionSettings.pushData)

  useEffect(() => {
    if (isShown && pushData) SceneRouter.open('history', { pushData })
  }, [isShown, pushData])
}
