import { requestTimeout } from '@/core/config/constants'
import type { Answer, Command, Sender, ServerReply } from './types'

/** These say "done" without sending any data back. */
const answeredWithoutData = [
  'addnamedfilter',
  'createorupdatenote',
  'deletegroup',
  'deletenamedfilter',
  'deletenote',
  'deleteuser',
  'editnamedfilter',
  'resetpassword',
  'setsim',
]

/** Sends one command. Always settles, never throws: a failure is a value the screen must handle. */
export function ask<Reply>(session: Sender, command: Command<Reply>): Promise<Answer<Reply>> {
  return new Promise(resolve => {
    const guard = setTimeout(() => {
      session.giveUp?.(command)
      resolve({ ok: false, reason: 'timeout' })
    }, requestTimeout)
    session.sendRequest(command, reply => {
      clearTimeout(guard)
      resolve(toAnswer(command, reply))
    })
  })
}

function toAnswer<Reply>(command: Command<Reply>, reply: ServerReply): Answer<Reply> {
  if (reply.noAnswer) return { ok: false, reason: reply.noAnswer === 'offline' ? 'offline' : 'timeout' }
  const isComplete = 'response' in reply || answeredWithoutData.includes(command[''])
  if (reply.error || !isComplete) return { ok: false, reason: 'refused', error: reply.error }
  return { ok: true, data: reply.response as Reply }
}
