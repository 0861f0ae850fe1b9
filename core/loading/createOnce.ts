import type { Answer } from '@/core/exchange/types'
import type { Versions } from '@/core/form/merge'

interface Creation<Sent, Reply> {
  /** Ids of all entries that look like one of these. */
  findAlike: (sent: readonly Sent[]) => Promise<Answer<readonly string[]>>
  create: () => Promise<Answer<Reply>>
  /** Brings up to date what a lost try has made. */
  change: (id: string, versions: Versions<Sent>) => Promise<Answer<Reply>>
}

/** What was sent without an answer, and the ids of what looked like that before; by the form or file that it came from. */
const lostTries = new WeakMap<object, { sent: readonly unknown[]; others: readonly string[] }>()

const nothing = { ok: true, data: [] } as const

/**
 * Creates an entry. A try whose answer was lost may have made it, so the next one looks for what that has sent, whatever
 * the user has corrected since. A refusal has made nothing: what is there after it is somebody else's.
 */
export async function createOnce<Sent, Reply>(from: object, mine: Sent, work: Creation<Sent, Reply>) {
  const { sent, others } = lostTries.get(from) ?? { sent: [], others: [] }
  const versions = [...sent, mine] as unknown as Versions<Sent>
  const found = sent.length > 0 ? await work.findAlike(versions.slice(0, -1)) : nothing
  if (!found.ok) return found
  const made = found.data.find(id => !others.includes(id))
  const alike = made === undefined ? await work.findAlike([mine]) : nothing
  if (!alike.ok) return alike

  const answer = await (made === undefined ? work.create() : work.change(made, versions))
  if (!answer.ok && answer.mayBeDone) lostTries.set(from, { sent: versions, others: [...others, ...alike.data] })
  return answer
}
