import type { Answer } from '@/core/exchange/types'
import { AUTH } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { auth } from './signIn'

/** The exchange may end the session in place of an answer: whoever hears nothing by then tries the new password. */
const SILENCE_MS = 1_500

/**
 * Saves a new password of the user's own, and signs him in again with it: neither the end of this session nor the next
 * start of the app may find the old one.
 */
export async function saveOwnPassword<Reply>(
  save: () => Promise<Answer<Reply>>,
  password: string,
): Promise<Answer<Reply | undefined>> {
  const { auth: known, login } = store.getState()
  const session = login.ws
  const account = known.account ?? ''
  const signIn = () =>
    auth(account, password, store.dispatch).then(
      () => true,
      () => false,
    )

  if (session) session.isChangingPassword = true
  const answered = save()
  const first = await Promise.race([answered, new Promise<void>(resolve => setTimeout(resolve, SILENCE_MS))])
  if (!first && (await signIn())) return { ok: true, data: undefined }

  const answer = await answered // a refused sign-in ends nothing: the exchange may only be slow
  if (answer.ok && !(await signIn())) store.dispatch({ type: AUTH, account, password, url: known.url ?? '' })
  if (session) session.isChangingPassword = false // a session that is still in use may end like any other
  return answer
}
