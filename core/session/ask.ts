import { isEmptyRecord, isRecord } from './frames'
import { startGuard } from './guard'
import { isDone, lists, type Answer, type Command, type Failure, type Sender, type ServerReply } from './types'

const silence: Failure = { ok: false, reason: 'timeout' }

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
      session.giveUp?.(command)
      if (!session.isOver) resolve(silence)
    })
    session.sendRequest(command, reply => {
      leave()
      resolve(toAnswer(command, reply))
    })
  })
}

/** The same without a limit: it settles when the exchange answers, or when it is certain that it never will. */
export const askPatiently = <Reply>(session: Sender, command: Command<Reply>): Promise<Answer<Reply>> =>
  new Promise(resolve => session.sendRequest(command, reply => resolve(toAnswer(command, reply))))

const hasResponse = (reply: ServerReply) => 'response' in reply

function toAnswer<Reply>(command: Command<Reply>, reply: ServerReply): Answer<Reply> {
  if (reply.noAnswer) return { ok: false, reason: reply.noAnswer === 'offline' ? 'offline' : 'timeout' }
  const wasCarriedOut = command[isDone] ?? hasResponse
  if (reply.error || !wasCarriedOut(reply)) return { ok: false, reason: 'refused', error: reply.error }
  return { ok: true, data: fillLists(reply.response, command[lists]) as Reply }
}

/** Lists that the answer lacks altogether stay out: they are for the screen to miss. */
function fillLists(response: unknown, names: readonly string[] = []) {
  if (!isRecord(response)) return response
  const empty = names.filter(name => response[name] === null || isEmptyRecord(response[name]))
  return empty.length ? { ...response, ...Object.fromEntries(empty.map(name => [name, []])) } : response
}
