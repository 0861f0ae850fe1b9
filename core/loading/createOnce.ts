import type { Answer, Ask } from '@/core/exchange/types'

/** Ids of what was alike before the first try to create a record. */
const before = new WeakMap<object, readonly string[]>()

const tries = new WeakMap<object, Map<string, object>>()

/**
 * What the user tried first to create by this name, from a form that began with `opened`. To `createOnce` it is the same
 * entry as long as he changes something else; what has been made by then lacks these changes.
 */
export function firstTry<Values extends object>(values: Values, opened: object, ...names: readonly string[]): Values {
  const known = tries.get(opened) ?? new Map<string, object>()
  tries.set(opened, known)
  const key = JSON.stringify(names)
  if (!known.has(key)) known.set(key, values)
  return known.get(key) as Values
}

/**
 * Creates an entry. A try whose answer was lost may have made it, so before the next one we look whether there is one by
 * now that wasn't there before the first; its id is the answer then. `findAlike` answers the ids of all that look like
 * the new entry. Who gives the same `record` again tries the same again. `change` brings what has been made up to date.
 */
export function createOnce<Reply>(
  findAlike: (ask: Ask) => Promise<Answer<readonly string[]>>,
  create: (ask: Ask) => Promise<Answer<Reply>>,
  record: object = {},
  change?: (ask: Ask, id: string) => Promise<Answer<Reply>>,
) {
  return async (ask: Ask): Promise<Answer<Reply | string>> => {
    const alike = await findAlike(ask)
    if (!alike.ok) return alike
    const known = before.get(record)
    before.set(record, known ?? alike.data)
    const made = known && alike.data.find(id => !known.includes(id))
    if (made === undefined) return create(ask)
    return change ? change(ask, made) : { ok: true, data: made }
  }
}
