import { startTransition, useCallback, useEffect, useEffectEvent, useReducer, useState } from 'react'
import { askPatiently, asWhole, followAnswer } from '@/core/exchange/ask'
import type { CommandName } from '@/core/exchange/commandNames'
import type { Answer, Ask, Failure, Session, Work } from '@/core/exchange/types'
import { useAppSelector } from '@/core/store/store'
import { useReconnect } from './useReconnect'

export interface Load<Data> {
  /** Of the newest load that has come to its end for this question. */
  data?: Data
  /** Why the last load has brought nothing. */
  failure?: Failure
  /** Name of the command that it has got to, for the reports. */
  request?: CommandName
  isLoading: boolean
  reload: () => void
}

interface Outcome<Data> {
  /** What the newest load that came to its end has brought, and for which question. */
  latest?: Data
  answered?: string
  /** What was asked last. */
  question?: string
  attempt?: number
  failure?: Failure
  request?: CommandName
}

/**
 * Loads what takes several commands, one after the other, under one limit of 25 s. A load that ends later still counts,
 * and takes the place of the failure that was shown meanwhile. It begins when the screen opens and anew with each
 * other question; an overtaken load stops where it is. `latest` is what was brought for any question: parts of it may
 * still hold, so that only the others have to be asked for; `show` makes that of what has come so far. `renew` loads anew
 * without a word: what is shown stays meanwhile, and when that fails.
 */
export function useLoad<Data>(
  load: (ask: Ask, latest: Data | undefined, show: (part: Data) => void) => Promise<Answer<Data>>,
  question = '',
): Load<Data> & { latest?: Data; renew: () => void } {
  const session = useAppSelector(state => state.login.ws)
  const [{ attempt, isRenewal }, start] = useReducer(nextAttempt, { attempt: 0, isRenewal: false })
  const [outcome, setOutcome] = useState<Outcome<Data>>({})

  const loadNow = useEffectEvent((ask: Ask, show: (part: Data) => void) => load(ask, outcome.latest, show))
  useEffect(() => {
    if (!session) return
    let isWanted = true
    let request: CommandName | undefined
    const settle = (answer: Answer<Data>) => {
      if (!isWanted) return
      const asked = { question, attempt, request }
      startTransition(() => {
        if (answer.ok) setOutcome({ ...asked, latest: answer.data, answered: question })
        else setOutcome(({ latest, answered }) => ({ ...asked, latest, answered, failure: answer }))
      })
    }
    const show = (latest: Data) => {
      if (isWanted) startTransition(() => setOutcome(now => ({ ...now, latest })))
    }
    const askNow: Ask = command => {
      request = command['']
      return askWhile(session, () => isWanted)(command)
    }
    const stop = followAnswer(session, () => loadNow(askNow, show), settle)
    return () => {
      isWanted = false
      stop()
    }
  }, [session, question, attempt])

  const data = outcome.answered === question ? outcome.latest : undefined
  const isQuiet = isRenewal && data !== undefined
  const isSettled = outcome.question === question && outcome.attempt === attempt
  return {
    data,
    latest: outcome.latest,
    failure: isSettled && !isQuiet ? outcome.failure : undefined,
    request: outcome.request,
    isLoading: !isSettled && !isQuiet,
    reload: useCallback(() => start(false), []),
    renew: useCallback(() => start(true), []),
  }
}

const nextAttempt = ({ attempt }: { attempt: number }, isRenewal: boolean) => ({ attempt: attempt + 1, isRenewal })

/** Never settles once the load has been overtaken: what would follow isn't done. */
const askWhile =
  (session: Session, isWanted: () => boolean): Ask =>
  command =>
    new Promise(resolve => {
      if (isWanted()) void askPatiently(session, command).then(answer => isWanted() && resolve(answer))
    })

/**
 * For editors: what the exchange answers when the screen opens. Nothing that comes later touches it.
 * A failed load is tried again when the connection is back.
 */
export function useSnapshot<Reply>(work: Work<Reply>): Load<Reply> {
  const loaded = useLoad<Reply>(ask => {
    const askWhole: Ask = command => ask(asWhole(command))
    return typeof work === 'function' ? work(askWhole) : askWhole(work)
  })
  useReconnect(() => loaded.data === undefined && loaded.failure && loaded.reload())
  return loaded
}
