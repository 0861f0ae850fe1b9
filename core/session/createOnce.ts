import type { Answer } from './types'
import type { Ask } from './useLoad'

/**
 * Creates an entry. A try whose answer was lost may have made it, so before the next one we look whether there is one by
 * now that wasn't there before the first. `findAlike` answers the ids of all that look like the new entry.
 */
export function createOnce(
  findAlike: (ask: Ask) => Promise<Answer<readonly string[]>>,
  create: (ask: Ask) => Promise<Answer<unknown>>,
) {
  let before: readonly string[] | undefined
  return async (ask: Ask): Promise<Answer<unknown>> => {
    const alike = await findAlike(ask)
    if (!alike.ok) return alike
    const isMade = before !== undefined && alike.data.some(id => !before?.includes(id))
    before ??= alike.data
    return isMade ? { ok: true, data: undefined } : create(ask)
  }
}
