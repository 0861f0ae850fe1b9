import { ivrs, setTelnumInfo, updateIvrs, type IvrMap, type TelnumInfo } from '@/core/requests/numbers'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { cloneInfo } from '@/core/utils/collections'
import { validateBeforeSave, type MissingTarget } from './checkTargets'
import { leadsToEmptyMenu } from './changes'
import { mergeChanges, mergeMenus } from './mergeChanges'
import { readNumber } from './readNumber'
import { completeSchedule } from './schedule'
import type { Routing } from './useRouting'

/** A number that is new to a schedule gets the hours that are shown: without any, nobody could say who answers when. */
const completeHours = (info: TelnumInfo): TelnumInfo =>
  info.type === 'scheduler' ? { ...info, schedule: completeSchedule(info.schedule) } : info

/** Nothing is sent then: the user has to complete a route first. */
const refuse = (error: MissingTarget | 'EMPTY_MENU'): Failure => ({ ok: false, reason: 'refused', error })

/** The reason is the key of its words. */
export const isIncomplete = (error: unknown): error is MissingTarget => /^SAVE_TEXT_/.test(String(error))

/** Sends the menus of a number, then the number itself: calls never lead to a menu that isn't there. */
export function saveRouting({ info: mine, saved, opened, menus, unsent }: Routing) {
  let rest: IvrMap = unsent // of a second try

  return async (ask: Ask): Promise<Answer<unknown>> => {
    const newest = await readNumber(ask, mine.tn)
    if (!newest.ok) return newest
    // Somebody else may have been quicker to switch the number on.
    const before = saved ?? (newest.data.disabled ? undefined : opened)
    const merged = before ? mergeChanges(mine, before, cloneInfo(newest.data)) : mine
    const info = saved?.type === 'scheduler' ? merged : completeHours(merged)

    const missing = await validateBeforeSave(ask, info)
    if (!missing.ok) return missing
    if (missing.data) return refuse(missing.data)
    if (leadsToEmptyMenu(mine, saved, menus.map, unsent)) return refuse('EMPTY_MENU')

    if (Object.keys(rest).length > 0) {
      const company = await ask(ivrs())
      if (!company.ok) return company
      const answer = await ask(updateIvrs(mergeMenus(rest, menus.held, company.data.ivrs ?? {})))
      if (!answer.ok) return answer
      menus.keep(rest)
      rest = {}
    }
    return ask(setTelnumInfo(info))
  }
}
