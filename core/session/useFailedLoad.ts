import { useEffect, useEffectEvent } from 'react'
import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { offerRetry } from './offerRetry'
import { toCode } from './refusals'
import type { Failure } from './types'

interface Loaded {
  data?: unknown
  failure?: Failure
  reload: () => unknown
}

interface Names {
  /** Of the command. */
  request: string
  /** What crash reports call the screen … */
  tag: string
  /** … and what has failed there. */
  step: string
}

/**
 * When newer data can't be had, what is shown stays, and the user is asked whether to try again. A page that has
 * nothing to show says so itself.
 */
export function useFailedLoad({ data, failure, reload }: Loaded, { request, tag, step }: Names) {
  const scene = useScene()

  /** Coming back from the message may have begun a load of its own. */
  const tryAgain = useEffectEvent((told: Failure) => {
    if (failure === told) reload()
  })
  const tell = useEffectEvent(async (reason: Failure) => {
    if (scene.id && !SceneRouter.isOnTop(scene.id)) return // it may be the answer of another scene too
    noteRefusal(reason, tag, step)
    const isShown = data !== undefined
    if (isShown && (await offerRetry(reason, { request, scene: scene.id }))) tryAgain(reason)
  })
  useEffect(() => {
    if (failure) void tell(failure)
  }, [failure])
}

/** Leaves a trace of a refusal for crash reports, without what came with it: that is about the company's people. */
export function noteRefusal({ reason, error }: Failure, tag: string, step: string) {
  if (reason !== 'refused') return
  crashlyticsLogMessage(`@@@ ${step} err`)
  crashLog(tag, toCode(error))
}
