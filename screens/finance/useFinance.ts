import type { Command, Failure } from '@/core/session/types'
import { useFailedLoad } from '@/core/session/useFailedLoad'
import { useLoad } from '@/core/session/useLoad'

const incomplete: Failure = { ok: false, reason: 'refused' }

/** What crash reports call the screen, and what has failed there. */
interface Names {
  tag: string
  step: string
}

/**
 * Loads what the company pays. `isWhole` tells whether an answer has all that the page needs; one that hasn't is a
 * failure. When newer data can't be had, what is shown stays, and the user is asked whether to try again.
 */
export function useFinance<Reply>(command: Command<Reply>, isWhole: (reply: Reply) => boolean, names: Names) {
  const loaded = useLoad<Reply>(async ask => {
    const answer = await ask(command)
    return answer.ok && !isWhole(answer.data) ? incomplete : answer
  })

  useFailedLoad(loaded, { request: command[''], ...names })
  return loaded
}
