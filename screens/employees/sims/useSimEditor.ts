import { useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { minSaveTime } from '@/core/config/constants'
import { forgetAnswers } from '@/core/exchange/answers'
import { ask } from '@/core/exchange/ask'
import type { Failure, Session } from '@/core/exchange/types'
import { useUnsaved } from '@/core/form/unsaved'
import { offerRetry } from '@/core/loading/offerRetry'
import { noteRefusal } from '@/core/loading/useFailedLoad'
import { useLoad } from '@/core/loading/useLoad'
import { useReconnect } from '@/core/loading/useReconnect'
import { useSave } from '@/core/loading/useSave'
import { getAccounts, type AccountRecord } from '@/core/requests/employees'
import { getSim, type SimOwner } from '@/core/requests/sims'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { alreadyGiven, cardGone, giveSim } from './giveSim'
import { simChanges } from './simChanges'
import { isSameOwner, modeOf } from './simMode'
import { useSimCheck } from './useSimCheck'

interface Choice {
  owner: SimOwner
  /** Stays known while the card serves the company, to be chosen again with one tap. */
  employee?: AccountRecord
}

function noteFailure(failure: Failure, step: string) {
  noteRefusal(failure, 'SimCardEdit', `SimCardEdit ${step}`)
  return failure
}

/** Whom a card will serve: what is known, what the user has chosen, and the way to save it. */
export function useSimEditor(phone: string, isSwitchedOn: boolean) {
  const session = useAppSelector(state => state.login.ws)
  const scene = useScene()
  const checkSim = useSimCheck()
  const { save, isSaving } = useSave()
  const [chosen, choose] = useState<Choice>()

  const loaded = useLoad(async send => {
    const sims = await send(getSim())
    if (!sims.ok) return noteFailure(sims, 'getSim')
    const users = await send(getAccounts())
    if (!users.ok) return noteFailure(users, 'getAccounts')
    const candidates = users.data.users.filter(({ sim }) => !sim || sim === phone)
    const card = sims.data.sims.find(({ tn }) => tn === phone)
    const owner = card ? (card.t ?? {}) : ''
    return { ok: true, data: { owner, candidates, holder: candidates.find(({ sim }) => sim === phone) } }
  })
  useReconnect(() => loaded.failure && loaded.reload())

  const saved = loaded.data?.owner ?? ''
  const choice: Choice = chosen ?? { owner: saved, employee: loaded.data?.holder }
  const isChanged = !isSameOwner(choice.owner, saved)
  useUnsaved(isChanged)

  async function submit(): Promise<void> {
    amplitudeEvent(ampEvents.SETTINGS_SIM_SAVE)
    const answer = await save(giveSim(phone, saved, choice.owner), {
      atLeast: minSaveTime,
      changes: simChanges,
      replaces: ['sims'],
      onLost: loaded.renew, // whom the card serves by now
      isOwn: failure => failure.reason === 'refused' && failure !== alreadyGiven,
    })
    if (!answer) return
    if (answer.ok) return finish()
    if (answer === alreadyGiven) return showNewest()
    if (answer === cardGone) return void (await checkSim(phone)) // tells that it has gone
    if (answer.reason === 'refused' && session) await explain(session, answer)
  }

  function finish() {
    analyticsEvent(isSwitchedOn ? 'save_on_sim' : 'save_sim')
    const isLeft = !scene.isOnTop()
    scene.close()
    // The number of a card that serves the company wants its calls led somewhere.
    if (!isLeft && modeOf(choice.owner) === 'company') SceneRouter.open('phones', { phone })
  }

  /** What the user has chosen may no longer be what he wants. */
  function showNewest() {
    choose(undefined)
    loaded.reload()
  }

  /** The card may be gone, or the person: then there are others to choose from, and the choice stays until one is made. */
  async function explain(on: Session, refusal: Failure) {
    noteFailure(refusal, 'upDataSim')
    const sims = await ask(on, getSim())
    if (sims.ok && !sims.data.sims.some(({ tn }) => tn === phone)) return tellDeleted()
    loaded.reload()
    if (await offerRetry(refusal, { request: 'setsim', scene: scene.id })) await submit()
  }

  return {
    loaded,
    choice,
    choose,
    isChanged,
    isSaving,
    submit: () => void submit(),
  }

  function tellDeleted() {
    forgetAnswers(session, 'sims')
    SceneRouter.jump('deletedContent', {
      isSuccess: false,
      titleText: currentTexts.SIM_CARD_DELETED_TITLE,
      text: currentTexts.SIM_CARD_DELETED_TEXT,
      linkPath: 'sim',
      screen: 'simCards',
    })
  }
}
