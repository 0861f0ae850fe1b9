import type { Answer, Ask } from '@/core/exchange/types'

/** Ids of what was alike before the first try to create a record. */
const before = new WeakMap<object, readonly string[]>()

/**
 * Creates an entry. A try whose answer was lost may have made it, so before the next one we look whether there is one by
 * now that wasn't there before the first; its id is the answer then. `findAlike` answers the ids of all that look like
 * the new entry. Who gives the same `record` again, as a form does while nothing is changed in it, tries the same again.
 */
export function createOnce<Reply>(
  findAlike: (ask: Ask) => Promise<Answer<readonly string[]>>,
  create: (ask: Ask) => Promise<Answer<Reply>>,
  record: object = {},
) {
  return async (ask: Ask): Promise<Answer<Reply | string>> => {
    const alike = await findAlike(ask)
    if (!alike.ok) return alike
    const known = before.get(record)
    before.set(record, known ?? alike.data)
    const made = known && alike.data.find(id => !known.includes(id))
    return made === undefined ? create(ask) : { ok: true, data: made }
  }
}
