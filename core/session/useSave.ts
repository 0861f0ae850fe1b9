import { useRef, useState } from 'react'
import { useSaveMark } from '@/core/form/unsaved'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'
import { ask, Limit } from './ask'
import { forgetAnswers } from './answers'
import { isRecord } from './frames'
import { offerRetry } from './offerRetry'
import type { Answer, Failure, Session } from './types'
import type { Ask, Work } from './useLoad'

interface SaveOptions {
  /** Words of the popup that lies over everything until the save has ended. */
  waiting?: string
  /** Milliseconds that it lasts at least, so that nothing flickers. */
  atLeast?: number
  /** Failures that the caller shows in its own way, at a field for instance; all others are told here. */
  isOwn?: (failure: Failure) => boolean
  /** Names of the commands whose answers no longer hold after it. */
  changes?: readonly string[]
  /** Name of the command, for the reports; unless given, that of the last one sent. */
  request?: string
  /** Of the alert, in place of "Something went wrong. Please try again." */
  failureText?: string | ((failure: Failure) => string | undefined)
}

/**
 * Saves, one at a time: a second press while a save runs answers undefined. The answer is the last word: a failure has
 * been told by then, and the user has given up trying again. Close the own scene with `useScene().close()`, which
 * leaves alone whatever the user has gone on to.
 */
export function useSave() {
  const scene = useScene()
  const isBusy = useRef(false)
  const [isSaving, setSaving] = useState(false)
  useSaveMark(isSaving)

  async function save<Reply>(work: Work<Reply>, options: SaveOptions = {}): Promise<Answer<Reply> | undefined> {
    if (isBusy.current) return undefined
    isBusy.current = true
    for (;;) {
      const { ws: session } = store.getState().login // a save may end in a new one
      if (!session) return undefined
      setSaving(true)
      const { answer, request } = await attempt(session, work, options)
      setSaving(false)
      const isTold = answer.ok || options.isOwn?.(answer)
      if (isTold || !(await offerRetry(answer, { request, scene: scene.id, text: readText(answer, options) }))) {
        isBusy.current = false
        return answer
      }
    }
  }

  return { save, isSaving }
}

const readText = (failure: Failure, { failureText }: SaveOptions) =>
  typeof failureText === 'function' ? failureText(failure) : failureText

async function attempt<Reply>(session: Session, work: Work<Reply>, options: SaveOptions) {
  const popup = options.waiting === undefined ? undefined : SceneRouter.open('popupWaiting', { text: options.waiting })
  const limit = new Limit()
  let { request } = options
  const askJudged: Ask = async command => {
    request = options.request ?? command['']
    return judge(await ask(session, command, limit))
  }
  const pause = new Promise(resolve => setTimeout(resolve, options.atLeast ?? 0))

  const answer = await (typeof work === 'function' ? work(askJudged) : askJudged(work))
  limit.stop()
  if (options.atLeast) await pause
  if (options.changes) forgetAnswers(session, ...options.changes)
  SceneRouter.close(popup)
  return { answer, request }
}

/** The exchange also refuses inside its `response`: with an `error`, or with `errors`, a code for each field. */
function judge<Reply>(answer: Answer<Reply>): Answer<Reply> {
  if (!answer.ok || !isRecord(answer.data)) return answer
  const { error, errors } = answer.data as { error?: unknown; errors?: unknown }
  const refusal = Array.isArray(errors) && errors.length > 0 ? errors : error
  return refusal ? { ok: false, reason: 'refused', error: refusal, details: answer.data } : answer
}
