import { useEffect, useEffectEvent, useRef } from 'react'
import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { toCode } from '@/core/exchange/refusals'
import type { Failure } from '@/core/exchange/types'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { offerRetry } from './offerRetry'
import { useIsInFront } from './useIsInFront'

interface Loaded {
  data?: unknown
  failure?: Failure
  /** Name of the command. */
  request?: string
  reload: () => unknown
}

export interface LoadNames {
  /** What crash reports call the screen … */
  tag?: string
  /** … and what has failed there. */
  step?: string
}

/**
 * When newer data can't be had, what is shown stays, and the user is asked whether to try again, as soon as he is in
 * front of it. A page that has nothing to show says so itself.
 */
export function useFailedLoad(loaded: Loaded | undefined, { tag, step = loaded?.request ?? '' }: LoadNames = {}) {
  const scene = useScene()
  const isInFront = useIsInFront()
  const failure = loaded?.failure
  const told = useRef(failure) // what has failed before the page has opened is asked for anew

  /** Coming back to the page, or from the message, may have begun a load of its own. */
  const isStanding = useEffectEvent((reason: Failure) => failure === reason)
  const tryAgain = useEffectEvent((reason: Failure) => {
    if (failure === reason) loaded?.reload()
  })
  const tell = useEffectEvent(async (reason: Failure) => {
    if (told.current === reason) return
    told.current = reason
    noteRefusal(reason, tag ?? SceneRouter.currentScene ?? '', step)
    const isShown = loaded?.data !== undefined
    const place = { request: loaded?.request, scene: scene.id, isStanding: () => isStanding(reason) }
    if (isShown && (await offerRetry(reason, place))) tryAgain(reason)
  })
  useEffect(() => {
    if (failure && isInFront) void tell(failure)
  }, [failure, isInFront])
}

/** Leaves a trace of a refusal for crash reports, without what came with it: that is about the company's people. */
export function noteRefusal({ reason, error }: Failure, tag: string, step: string) {
  if (reason !== 'refused') return
  crashlyticsLogMessage(`@@@ ${step} err`)
  crashLog(tag, toCode(error))
}
