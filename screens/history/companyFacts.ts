import { useEffect, useSyncExternalStore } from 'react'
import { ask } from '@/core/session/ask'
import type { Command, Session } from '@/core/session/types'
import { useAppSelector } from '@/core/store/store'

interface Fact {
  makeCommand: () => Command
  /** The newest answer; it stays while a newer one is on its way. */
  data?: unknown
  waiting?: Promise<void>
}

/** What an exchange has told of its company: names, numbers, services. They are asked for once a session. */
const facts = new WeakMap<Session, Map<string, Fact>>()

const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function factsOf(session: Session) {
  const known = facts.get(session) ?? new Map<string, Fact>()
  facts.set(session, known)
  return known
}

function learn(session: Session, fact: Fact) {
  fact.waiting ??= ask(session, fact.makeCommand()).then(answer => {
    fact.waiting = undefined
    if (!answer.ok) return // whoever needs it next asks again
    fact.data = answer.data
    listeners.forEach(listener => listener())
  })
  return fact.waiting
}

/** What is known already; nobody is asked. */
export const readCompanyFact = <Reply>(session: Session, makeCommand: () => Command<Reply>) =>
  factsOf(session).get(makeCommand()[''])?.data as Reply | undefined

/** Asks unless it is known; undefined when the exchange gives no answer. */
export async function learnCompanyFact<Reply>(session: Session, makeCommand: () => Command<Reply>) {
  const known = factsOf(session)
  const name = makeCommand()['']
  const fact = known.get(name) ?? { makeCommand }
  known.set(name, fact)
  if (fact.data === undefined) await learn(session, fact)
  return readCompanyFact(session, makeCommand)
}

/**
 * What the exchange answers to a command that only asks for facts of the company; undefined until it has answered.
 * `isWanted`: false for a screen that has no use for it yet.
 */
export function useCompanyFact<Reply>(makeCommand: () => Command<Reply>, isWanted = true): Reply | undefined {
  const session = useAppSelector(state => state.login.ws)
  const read = () => (session ? readCompanyFact(session, makeCommand) : undefined)

  useEffect(() => {
    if (session && isWanted) void learnCompanyFact(session, makeCommand)
  }, [session, isWanted, makeCommand])

  return useSyncExternalStore(subscribe, read, read)
}

/** The user wants to see what is new: everything that was asked for is asked for again. */
export function refreshCompanyFacts(session: Session) {
  factsOf(session).forEach(fact => void learn(session, fact))
}
