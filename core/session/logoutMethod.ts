import { askPatiently } from '@/core/exchange/ask'
import { authToken } from '@/core/exchange/authToken'
import type { Session } from '@/core/exchange/types'
import { setPushSettings } from '@/core/requests/push'
import { logoutRequest } from '@/core/requests/session'

const LOGOUT_LIMIT_MS = 10_000

/** Says goodbye to the exchange, then ends the session; also when the exchange doesn't confirm it in time. */
export async function logoutMethod(session: Session, onDone: () => void) {
  session.sendRequest(setPushSettings({ active: false }), () => {})
  await new Promise<void>(resolve => {
    const limit = setTimeout(resolve, LOGOUT_LIMIT_MS)
    void askPatiently(session, logoutRequest()).then(answer => {
      if (!answer.ok && answer.reason === 'refused') return
      clearTimeout(limit)
      resolve()
    })
  })
  if (session.isOver) return // a bye of the exchange came first, and somebody else may be signed in by now

  await authToken.keep(undefined)
  session.disconnect()
  onDone()
}
