import type { Answer } from '@/core/exchange/types'
import type { Versions } from '@/core/form/merge'

interface Creation<Sent, Reply> {
  /** Ids of all entries that look like one of these. */
  findAlike: (sent: readonly Sent[]) => Promise<Answer<readonly string[]>>
  create: () => Promise<Answer<Reply>>
  /** Brings up to date what a lost try has made. */
  change: (id: string, versions: Versions<Sent>) => Promise<Answer<Reply>>
}

interface LostTry<Sent> {
  /** All that went out without an answer, and may have been done. */
  sent: Versions<Sent>
  /** Ids of what looked like it before. */
  others: readonly string[]
}

/** By the form or file that they came from. */
const lostTries = new WeakMap<object, LostTry<unknown>>()

const nothing = { ok: true, data: [] } as const

/**
 * Creates an entry. A try whose answer was lost may have made it, so the next one looks for what that has sent, whatever
 * the user has corrected since. What isn't there then was never made, nor was what has been refused: an entry that looks
 * like it later is somebody else's.
 */
export async function createOnce<Sent, Reply>(from: object, mine: Sent, work: Creation<Sent, Reply>) {
  function note(answer: Answer<Reply>, lost: LostTry<Sent>) {
    if (!answer.ok && answer.mayBeDone) lostTries.set(from, lost)
    return answer
  }
  const lost = lostTries.get(from) as LostTry<Sent> | undefined
  const found = lost ? await work.findAlike(lost.sent) : nothing
  if (!found.ok) return found
  const made = found.data.find(id => !lost?.others.includes(id))
  if (lost && made !== undefined) {
    const sent: Versions<Sent> = [...lost.sent, mine]
    return note(await work.change(made, sent), { ...lost, sent })
  }
  lostTries.delete(from)
  const alike = await work.findAlike([mine])
  return alike.ok ? note(await work.create(), { sent: [mine], others: alike.data }) : alike
}
