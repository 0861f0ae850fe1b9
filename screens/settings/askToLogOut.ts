/*
 * Asks for confirmation, then ends the session by one of two ways, with a waiting popup over the
 * app meanwhile. Both ways are handed the same dispatch, so the store learns of the logout through
 * one callback.
 */
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { authToken } from '@/core/exchange/authToken'
import type { Session } from '@/core/exchange/types'
import { SceneRouter } from '@/core/router'
import { askFirst } from '@/core/router/messages'
import { logoutMethod } from '@/core/session/logoutMethod'
import { logout } from '@/core/store/actions'
import type { AppDispatch } from '@/core/store/store'
import { network } from '@/platform/network'
import { currentTexts } from '@/texts/table'

/** Signs out once the user has confirmed it. */
export async function askToLogOut(session: Session | null, dispatch: AppDispatch) {
  const isSure = await askFirst({
    icon: { name: 'warning' },
    title: currentTexts.SETTINGS_IS_EXIT_TITLE,
    text: currentTexts.SETTINGS_IS_EXIT_TEXT,
    confirm: currentTexts.EXIT,
    red: true,
    events: { asked: 'click_exit', confirmed: 'ok_exit', cancelled: 'cancel_exit' },
  })
  if (!isSure) return
  amplitudeEvent(ampEvents.SETTINGS_LOGOUT, {}, { '[Account] Logged in': 'no' })
  const popup = SceneRouter.open('popupWaiting', { text: currentTexts.WAIT }) // the exchange may take its time
  await end(session, () => dispatch(logout()))
  SceneRouter.close(popup)
}

async function end(session: Session | null, finish: () => void) {
  const { isConnected } = await network.check()
  // Only a definite false counts as offline: an unknown connection still takes the way through
  // logoutMethod.
  if (session && isConnected !== false) return logoutMethod(session, finish)

  // Without a session or a network the device signs out by itself: the kept token is cleared and
  // the connection dropped before the store hears of it.
  await authToken.keep(undefined)
  session?.disconnect()
  finish()
}
