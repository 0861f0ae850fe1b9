import type { Command, Failure } from '@/core/session/types'
import { useFailedLoad } from '@/core/session/useFailedLoad'
import { useLoad } from '@/core/session/useLoad'

const incomplete: Failure = { ok: false, reason: 'refused' }

/**
 * Loads what the company pays. `isWhole` tells whether an answer has all that the page needs; one that hasn't is a
 * failure. When newer data can't be had, what is shown stays, and the user is asked whether to try again.
 */
export function useFinance<Reply>(command: Command<Reply>, isWhole: (reply: Reply) => boolean) {
  const loaded = useLoad<Reply>(async ask => {
    const answer = await ask(command)
    return answer.ok && !isWhole(answer.data) ? incomplete : answer
  })

  const name = command['']
  useFailedLoad(loaded, { request: name, tag: 'Tariff', step: `Finance ${name}` })
  return loaded
}
