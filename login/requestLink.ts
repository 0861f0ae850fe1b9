import { PARTNER } from '@/core/config/constants'
import { getPartner } from '@/core/config/partner'
import { getUrlWS, readLogin } from '@/core/exchange/address'
import { ask } from '@/core/exchange/ask'
import type { Answer } from '@/core/exchange/types'
import { WS } from '@/core/exchange/WS'
import { resetPassword } from '@/core/requests/session'

/** What has become of the wish for a new password. */
export type Outcome = 'sent' | 'unknown' | 'noEmail' | 'failed' | 'offline' | 'timeout'

/** Asks the exchange that a login names to send a link for a new password. The session for it ends with the answer. */
export function requestLink(login: string) {
  const session = new WS(getUrlWS(readLogin(login)?.host ?? ''))
  const partner = PARTNER === 'brimlark' ? null : getPartner()

  const outcome = new Promise<Outcome>(resolve => {
    session.ondisconnect = () => resolve('unknown')
    void ask(session, resetPassword(login, partner)).then(answer => resolve(readOutcome(answer)))
  })
  return { outcome: outcome.finally(() => session.disconnect()), cancel: () => session.disconnect() }
}

function readOutcome(answer: Answer<unknown>): Outcome {
  if (answer.ok) return 'sent'
  if (answer.reason !== 'refused') return answer.reason
  if (answer.error === 'noemail') return 'noEmail'
  return answer.error === 'system ' ? 'failed' : 'unknown' // the exchange does send the blank
}
