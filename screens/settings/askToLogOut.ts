import { amplitudeEvent } from '@/core/analytics/amplitude'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { authToken } from '@/core/session/authToken'
import type { Session } from '@/core/session/types'
import { logout } from '@/core/store/actions'
import type { AppDispatch } from '@/core/store/store'
import { logoutMethod } from '@/core/utils/screens'
import { network } from '@/platform/network'
import { currentTexts } from '@/texts/table'
import type { Theme } from '@/theme/types'

/** Signs out once the user has confirmed it. */
export function askToLogOut(session: Session | null, dispatch: AppDispatch, theme: Theme) {
  const texts = currentTexts
  analyticsEvent('click_exit')
  const cancel = () => analyticsEvent('cancel_exit')

  SceneRouter.open('popup', {
    firstAction: {
      info: { icon: { name: 'warning' }, title: texts.SETTINGS_IS_EXIT_TITLE, text: texts.SETTINGS_IS_EXIT_TEXT },
      style: { textAlign: 'center' },
    },
    secondAction: {
      title: texts.EXIT,
      style: { color: theme.Popup.attentionColor },
      dontCheckInternet: true,
      method: () => void leave(session, dispatch),
    },
    cancelText: texts.CANCEL,
    onCancel: cancel,
    onOutsideClick: cancel,
  })
}

async function leave(session: Session | null, dispatch: AppDispatch) {
  analyticsEvent('ok_exit')
  amplitudeEvent(ampEvents.SETTINGS_LOGOUT, {}, { '[Account] Logged in': 'no' })
  const finish = () => dispatch(logout())

  const { isConnected } = await network.check()
  if (session && isConnected !== false) return logoutMethod(session, finish)

  await authToken.keep(undefined)
  session?.disconnect()
  finish()
}
