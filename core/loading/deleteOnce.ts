import type { Answer, Ask, Command } from '@/core/exchange/types'

/**
 * Deletes an entry. A refusal may mean that there is nothing left to delete: somebody else was quicker, or the answer to
 * a first try was lost. So the exchange is asked what it has then.
 */
export async function deleteOnce<Entries>(
  ask: Ask,
  command: Command,
  question: Command<Entries>,
  isThere: (entries: Entries) => boolean,
): Promise<Answer<unknown>> {
  const answer = await ask(command)
  if (answer.ok || answer.reason !== 'refused') return answer
  const left = await ask(question)
  return left.ok && !isThere(left.data) ? left : answer
}
