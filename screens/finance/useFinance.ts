import { useEffect, useEffectEvent } from 'react'
import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { useScene } from '@/core/router/scene'
import { offerRetry } from '@/core/session/offerRetry'
import type { Command, Failure } from '@/core/session/types'
import { useLoad } from '@/core/session/useLoad'

const incomplete: Failure = { ok: false, reason: 'refused' }

/**
 * Loads what the company pays. `isWhole` tells whether an answer has all that the page needs; one that hasn't is a
 * failure. When newer data can't be had, what is shown stays, and the user is asked whether to try again.
 */
export function useFinance<Reply>(command: Command<Reply>, isWhole: (reply: Reply) => boolean) {
  const scene = useScene()
  const { data, failure, isLoading, reload } = useLoad<Reply>(async ask => {
    const answer = await ask(command)
    return answer.ok && !isWhole(answer.data) ? incomplete : answer
  })

  const tell = useEffectEvent(async (reason: Failure) => {
    if (reason.reason === 'refused') reportRefusal(command[''], reason.error)
    const isShown = data !== undefined
    if (isShown && (await offerRetry(reason, { request: command[''], scene: scene.id }))) reload()
  })
  useEffect(() => {
    if (failure) void tell(failure)
  }, [failure])

  return { data, failure, isLoading, reload }
}

/** Without the answer itself: what a company pays is nobody's business. */
function reportRefusal(command: string, error: unknown) {
  crashlyticsLogMessage(`@@@ Finance ${command} err`)
  crashLog('Tariff', { command, error })
}
