import { checkChosen } from '@/core/company/checkChosen'
import type { Answer, Ask } from '@/core/exchange/types'
import { mergeVersions } from '@/core/form/merge'
import { findNewlyChosen, listRouteChoices, validateBeforeSave } from './checkTargets'
import { bringTo, findState } from './convertRouting'
import { mergeChanges } from './mergeChanges'
import { readNumber } from './readNumber'
import { saveMenus } from './saveMenus'
import type { Routing } from './useRouting'
import { writeNumber } from './writeNumber'

/**
 * How the record of a number goes, from the exchange and back:
 *
 * 1. `loadRouting` reads it, together with the company's voice menus.
 * 2. `useRouting` makes two of it, one for each mode (`convertRouting`): by schedule, with a route for the working time
 *    and one for the rest, or around the clock, with a single one. The user changes them side by side.
 * 3. A save sends the one of the chosen mode. First it reads the record once more: somebody else may have changed it. What
 *    the user has decided is laid over that one (`mergeChanges`).
 * 4. Whoever calls are led to has to be there (`checkTargets`).
 * 5. Its menus go first (`saveMenus`), so that calls never come to one that isn't there; then the record itself, in the
 *    exchange's own words wherever nothing has changed (`inOldWords`).
 */
export function saveRouting({ versions, menus }: Routing) {
  return async (ask: Ask): Promise<Answer<unknown>> => {
    const newest = await readNumber(ask, menus.tn)
    if (!newest.ok) return newest
    const info = mergeVersions(mergeChanges, versions, newest.data)

    const isAnswered = await validateBeforeSave(ask, info)
    if (!isAnswered.ok) return isAnswered
    const before = bringTo(findState(info), newest.data)
    const areThere = await checkChosen(ask, findNewlyChosen(listRouteChoices(info), listRouteChoices(before)))
    if (!areThere.ok) return areThere

    const complete = await saveMenus(ask, info, newest.data, menus)
    return complete.ok ? writeNumber(ask, complete.data, newest.data) : complete
  }
}
