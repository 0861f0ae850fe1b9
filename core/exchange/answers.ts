import { askPatiently, followAnswer } from './ask'
import type { CommandName } from './commandNames'
import type { Answer, Command, Failure, Sender, Session } from './types'

/** What is known of the answer to one question. */
export interface Known<Reply> {
  /** The newest answer; it stays while a newer one is on its way. */
  readonly data?: Reply
  /** Why the last try has brought none. */
  readonly failure?: Failure
}

interface Question {
  readonly command: Command
  known: Known<unknown>
  /** Everybody who asks while a try is under way waits for the same answer. */
  asking?: Promise<Answer<unknown>>
  /** Tries are numbered: only an answer newer than the last one taken counts. */
  tries: number
  taken: number
}

/** The whole command is the key: two of one name may ask for different things. */
export const keyOf = (command: Command) => JSON.stringify(command)

const nothing: Known<never> = {}

/** More than these are not remembered once nobody looks at them: every filter of a list is a question of its own. */
const MOST_UNWATCHED = 40

/** What an exchange has answered in one session. */
class Answers {
  private readonly questions = new Map<string, Question>()
  private readonly watchers = new Map<string, Set<() => void>>()

  constructor(private readonly session: Sender) {}

  /** What is known already; nobody is asked. */
  read<Reply>(key: string) {
    return (this.questions.get(key)?.known ?? nothing) as Known<Reply>
  }

  /** Tells after each change of what is known; the result ends it. */
  watch(key: string, tell: () => void) {
    const watchers = this.watchers.get(key) ?? new Set()
    this.watchers.set(key, watchers.add(tell))
    return () => {
      watchers.delete(tell)
      if (watchers.size === 0) this.watchers.delete(key)
    }
  }

  /** Asks the exchange. An answer that comes after its 25 s still counts, unless a newer one was there first. */
  load<Reply>(command: Command<Reply>): Promise<Answer<Reply>> {
    const question = this.remember(command)
    question.asking ??= this.ask(keyOf(command), question)
    return question.asking as Promise<Answer<Reply>>
  }

  /** This is known without a question of its own. It shows until the next answer. */
  keep<Reply>(command: Command<Reply>, data: Reply) {
    this.learn(keyOf(command), this.remember(command), { data })
  }

  private remember(command: Command) {
    const key = keyOf(command)
    const question = this.questions.get(key) ?? { command, known: nothing, tries: 0, taken: 0 }
    this.questions.delete(key) // the newest ones stand last
    this.questions.set(key, question)
    this.forgetOldest()
    return question
  }

  /** These no longer hold, nor do those that are on their way. Whoever shows them gets new ones, and keeps the old meanwhile. */
  forget(names: readonly CommandName[]) {
    this.renew(({ command }) => names.includes(command['']))
  }

  /** The same without keeping them: whoever shows them goes back to loading. */
  drop(names?: readonly CommandName[]) {
    this.renew(({ command }) => !names || names.includes(command['']), nothing)
  }

  private renew(isOld: (question: Question) => boolean, known?: Known<unknown>) {
    for (const [key, question] of [...this.questions].filter(([, question]) => isOld(question))) {
      question.taken = question.tries
      question.asking = undefined
      if (known) this.learn(key, question, known)
      if (!this.watchers.has(key)) this.questions.delete(key)
      else question.asking = this.ask(key, question)
    }
  }

  private ask(key: string, question: Question): Promise<Answer<unknown>> {
    const number = ++question.tries
    if (question.known.failure) this.learn(key, question, { data: question.known.data })

    return new Promise(resolve => {
      const settle = (answer: Answer<unknown>) => {
        const isNewest = number === question.tries
        if (isNewest) question.asking = undefined
        if (answer.ok && number > question.taken) {
          question.taken = number
          this.learn(key, question, { data: answer.data })
        } else if (!answer.ok && isNewest) {
          this.learn(key, question, { data: question.known.data, failure: answer })
        }
        resolve(answer)
      }
      followAnswer(this.session, () => askPatiently(this.session, question.command), settle)
    })
  }

  private learn(key: string, question: Question, known: Known<unknown>) {
    question.known = known
    this.watchers.get(key)?.forEach(tell => tell())
  }

  private forgetOldest() {
    const unused = [...this.questions].filter(([key, { asking }]) => !asking && !this.watchers.has(key))
    unused.slice(0, -MOST_UNWATCHED).forEach(([key]) => this.questions.delete(key))
  }
}

const bySession = new WeakMap<Sender, Answers>()

export function answersOf(session: Sender) {
  const answers = bySession.get(session) ?? new Answers(session)
  bySession.set(session, answers)
  return answers
}

/** What is known already; nobody is asked. */
export const readAnswer = <Reply>(session: Session, command: Command<Reply>) =>
  answersOf(session).read<Reply>(keyOf(command)).data

/** Something has been saved that makes this of what is known. A newer answer may be late, or never come. */
export function correctAnswer<Reply>(session: Session, command: Command<Reply>, correct: (known: Reply) => Reply) {
  const known = readAnswer(session, command)
  if (known !== undefined) answersOf(session).keep(command, correct(known))
}

/** Asks unless it is known; undefined when the exchange gives no answer. */
export async function learnAnswer<Reply>(session: Session, command: Command<Reply>): Promise<Reply | undefined> {
  const known = readAnswer(session, command)
  if (known !== undefined) return known
  const answer = await answersOf(session).load(command)
  return answer.ok ? answer.data : undefined
}

/** Something has been saved that changes what these commands answer: whoever shows it asks again. */
export const forgetAnswers = (session: Session | null, ...names: CommandName[]) => {
  if (session) answersOf(session).forget(names)
}
