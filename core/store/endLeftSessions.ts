import type { Store } from 'redux'
import { authToken } from '@/core/exchange/authToken'
import type { RootState } from './rootReducer'

/**
 * A session that the state lets go (log-out, a bye of the exchange, another sign-in) would live on
 * and sign in again behind the user's back, so it ends here. The saved token goes with its account.
 */
export function endLeftSessions(store: Pick<Store<RootState>, 'getState' | 'subscribe'>) {
  let before = store.getState()
  store.subscribe(() => {
    const now = store.getState()
    const { login, auth } = before
    before = now
    if (login.ws !== now.login.ws) login.ws?.disconnect()
    if (auth.account && !now.auth.account) void authToken.keep(undefined)
  })
}
