import type { Answer, Command, Sender, ServerReply } from './types'

const TIMEOUT_MS = 25_000

/** Sends one command. Always settles, never throws: a failure is a value the screen must handle. */
export function ask<Reply>(session: Sender, command: Command<Reply>): Promise<Answer<Reply>> {
  return new Promise(resolve => {
    const guard = setTimeout(() => {
      session.giveUp?.(command)
      resolve({ ok: false, reason: 'timeout' })
    }, TIMEOUT_MS)
    session.sendRequest(command, reply => {
      clearTimeout(guard)
      resolve(toAnswer(reply))
    })
  })
}

function toAnswer<Reply>(reply: ServerReply): Answer<Reply> {
  if (reply.noAnswer) return { ok: false, reason: reply.noAnswer === 'offline' ? 'offline' : 'timeout' }
  if (reply.error || !('response' in reply)) return { ok: false, reason: 'refused', error: reply.error }
  return { ok: true, data: reply.response as Reply }
}
