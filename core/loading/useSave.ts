import { useRef, useState } from 'react'
import { answersOf } from '@/core/exchange/answers'
import { ask, asWhole, Limit, refuseFaults } from '@/core/exchange/ask'
import type { CommandName } from '@/core/exchange/commandNames'
import type { Answer, Ask, Failure, Session, Work } from '@/core/exchange/types'
import { useSaveMark } from '@/core/form/unsaved'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { offerRetry } from './offerRetry'

interface SaveOptions {
  /** Words of the popup that lies over everything until the save has ended. */
  waiting?: string
  /** Milliseconds that it lasts at least, so that nothing flickers. */
  atLeast?: number
  /** Failures that the caller shows in its own way, at a field for instance; all others are told here. */
  isOwn?: (failure: Failure) => boolean
  /** Names of the commands whose answers no longer hold after it. */
  changes?: readonly CommandName[]
  /** The same for what must not be seen any more once it has been saved: it loads anew. */
  replaces?: readonly CommandName[]
  /** The same for what the caller forgets himself after a success. A lost answer may have been one. */
  mayChange?: readonly CommandName[]
  /** Called when a try may have been done, for want of an answer: what it has sent is a version of its own from now on. */
  onLost?: () => void
  /** The user is told of a refusal wherever he has gone. When there was no answer at all, he always is. */
  tellsAnywhere?: boolean
  /** Name of the command, for the reports; unless given, that of the last one sent. */
  request?: string
  /** Of the alert, in place of "Something went wrong. Please try again." */
  failureText?: string | ((failure: Failure) => string | undefined)
}

const icon = { name: 'warning' } as const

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
    try {
      return await saveUntilTold(work, options)
    } finally {
      isBusy.current = false
    }
  }

  async function saveUntilTold<Reply>(work: Work<Reply>, options: SaveOptions) {
    for (;;) {
      const { ws: session } = store.getState().login // a save may end in a new one
      if (!session) return undefined
      setSaving(true)
      const { answer, request } = await attempt(session, work, options)
      setSaving(false)
      if (!answer) return undefined
      if (!answer.ok && answer.mayBeDone) options.onLost?.()
      if (answer.ok || options.isOwn?.(answer)) return answer
      const place = answer.reason === 'refused' && !options.tellsAnywhere ? scene.id : undefined
      if (answer.words) {
        if (!place || SceneRouter.isOnTop(place)) await tell({ icon, text: currentTexts[answer.words] })
        return answer
      }
      if (await offerRetry(answer, { request, scene: place, text: readText(answer, options) })) continue
      forgetOld(session, options, false) // the exchange may only have been slow
      return answer
    }
  }

  return { save, isSaving }
}

const readText = (failure: Failure, { failureText }: SaveOptions) =>
  typeof failureText === 'function' ? failureText(failure) : failureText

/** Brings no answer when the user has been signed out meanwhile: nobody is there to be told. */
async function attempt<Reply>(session: Session, work: Work<Reply>, options: SaveOptions) {
  const popup = options.waiting === undefined ? undefined : SceneRouter.open('popupWaiting', { text: options.waiting })
  const limit = new Limit()
  let { request } = options
  const askNamed: Ask = command => {
    request = options.request ?? command['']
    return ask(session, asWhole(command), limit)
  }
  const pause = new Promise(resolve => setTimeout(resolve, options.atLeast ?? 0))

  const signOut = watchSignOut()
  const saved = refuseFaults(async () => (typeof work === 'function' ? work(askNamed) : askNamed(work)))
  const answer = await Promise.race([saved, signOut.hasCome])
  signOut.stopWatching()
  limit.stop()
  if (answer && options.atLeast) await pause
  forgetOld(session, options, !!answer?.ok)
  SceneRouter.close(popup)
  return { answer, request }
}

/** After a failure all that is shown may still hold, or none of it. */
function forgetOld(session: Session, { changes = [], replaces = [], mayChange = [] }: SaveOptions, isSaved: boolean) {
  const gone = isSaved ? replaces : []
  const old = isSaved ? changes : [...changes, ...replaces, ...mayChange]
  answersOf(session).forget(old.filter(name => !gone.includes(name)))
  answersOf(session).drop(gone)
}

function watchSignOut() {
  let stopWatching = () => {}
  const hasCome = new Promise<undefined>(resolve => {
    stopWatching = store.subscribe(() => store.getState().login.ws ?? resolve(undefined))
  })
  return { hasCome, stopWatching }
}
