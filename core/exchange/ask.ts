import { isEmptyRecord, isRecord } from './frames'
import { crashLog } from '@/core/analytics/crashLog'
import { startGuard, watchSilence } from './guard'
import { receive } from './receive'
import { isDone, isWhole, reply, type Answer, type Command, type Failure, type Sender, type ServerReply } from './types'

const silence: Failure = { ok: false, reason: 'timeout' }

/** After a command has gone out. One that has no data for its answer was to change something. */
const lose = (command: Command): Failure => ({ ...silence, mayBeDone: !command[reply] })

/** A time that several commands share. Once it is over, all of them count as unanswered, also those to come. */
export class Limit {
  isOver = false
  private readonly waiting = new Set<() => void>()
  private readonly stopGuard: () => void

  constructor(ms?: number) {
    this.stopGuard = startGuard(() => {
      this.isOver = true
      this.waiting.forEach(tell => tell())
    }, ms)
  }

  /** The result ends it. */
  onEnd(tell: () => void) {
    this.waiting.add(tell)
    return () => void this.waiting.delete(tell)
  }

  stop() {
    this.stopGuard()
  }
}

/**
 * Sends one command. Never throws: a failure is a value that the caller must handle. It settles within 25 s in front,
 * or when the given limit is over; only when the user has signed out meanwhile it never does, for nobody is there to be told.
 */
export async function ask<Reply>(session: Sender, command: Command<Reply>, limit?: Limit): Promise<Answer<Reply>> {
  const own = limit ? undefined : new Limit()
  const answer = await askUnder(limit ?? own!, session, command)
  own?.stop()
  return answer
}

function askUnder<Reply>(limit: Limit, session: Sender, command: Command<Reply>): Promise<Answer<Reply>> {
  if (limit.isOver) return Promise.resolve(silence)
  return new Promise(resolve => {
    const leave = limit.onEnd(() => {
      const hasLeft = session.giveUp?.(command) ?? true
      if (!session.isOver) resolve(hasLeft ? lose(command) : silence)
    })
    session.sendRequest(command, given => {
      leave()
      resolve(toAnswer(command, given))
    })
  })
}

/** The same without a limit: it settles when the exchange answers, or when it is certain that it never will. */
export const askPatiently = <Reply>(session: Sender, command: Command<Reply>): Promise<Answer<Reply>> =>
  new Promise(resolve => session.sendRequest(command, given => resolve(toAnswer(command, given))))

/**
 * Hands on what comes of work that only asks: the answer, however late it is, and before it that there has been none
 * for too long. After that only an answer is news, no other failure. The result ends it.
 */
export function followAnswer<Data>(
  session: Sender,
  work: () => Promise<Answer<Data>>,
  settle: (answer: Answer<Data>) => void,
) {
  const begunAt = Date.now()
  let hasFailed = false
  const tellSilence = (reason: Failure['reason']) => {
    hasFailed = true
    settle({ ok: false, reason })
  }
  const stopWatching = watchSilence(tellSilence, () => !!session.hasHeardSince?.(begunAt))
  void refuseFaults(work).then(answer => {
    stopWatching()
    if (answer.ok || !hasFailed) settle(answer)
  })
  return stopWatching
}

/** What breaks on the way counts as a refusal: whoever waits for an answer always gets one. */
export async function refuseFaults<Data>(work: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
  try {
    return await work()
  } catch (error) {
    crashLog('answer', String(error))
    return { ok: false, reason: 'refused' }
  }
}

/** The command of somebody who edits: an answer counts as none when anything was of no use that isn't read-only. */
export const asWhole = <Reply>(command: Command<Reply>): Command<Reply> => ({ ...command, [isWhole]: true })

const hasResponse = (given: ServerReply) => 'response' in given

function toAnswer<Reply>(command: Command<Reply>, given: ServerReply): Answer<Reply> {
  if (given.noAnswer) return given.noAnswer === 'offline' ? { ok: false, reason: 'offline' } : lose(command)
  const wasCarriedOut = command[isDone] ?? hasResponse
  if (given.error || !wasCarriedOut(given)) return { ok: false, reason: 'refused', error: given.error }
  return findRefusal(given.response) ?? read(command, given.response)
}

/** The exchange also refuses inside its `response`: with an `error`, or with `errors`, a code for each field. */
function findRefusal(response: unknown): Failure | undefined {
  if (!isRecord(response)) return undefined
  const { error, errors } = response
  const hasErrors = !!errors && !isEmptyRecord(errors) && !(Array.isArray(errors) && errors.length === 0)
  const refusal = hasErrors ? errors : error
  return refusal ? { ok: false, reason: 'refused', error: refusal, details: response } : undefined
}

function read<Reply>(command: Command<Reply>, response: unknown): Answer<Reply> {
  const kind = command[reply]
  if (!kind) return { ok: true, data: response as Reply }
  const answer = receive(kind, response, command[''])
  const isOfUse = answer.value !== null && (answer.isWhole || !command[isWhole])
  return isOfUse ? { ok: true, data: answer.value as Reply } : { ok: false, reason: 'refused' }
}
