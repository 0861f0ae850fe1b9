import { ivrs, updateIvrs, type IvrMap, type TelnumInfo } from '@/core/requests/numbers'
import { asItCame } from '@/core/session/kinds'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { cloneInfo } from '@/core/utils/collections'
import { validateBeforeSave, type MissingTarget } from './checkTargets'
import { leadsToEmptyMenu } from './changes'
import { infoSwitchedOn } from './convertRouting'
import { inOldWords } from './inOldWords'
import { mergeChanges, mergeMenus } from './mergeChanges'
import { readNumber } from './readNumber'
import { completeSchedule } from './schedule'
import type { Routing } from './useRouting'
import { writeNumber } from './writeNumber'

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
    const now = cloneInfo(newest.data)
    const merged = mergeChanges(mine, saved ?? opened, saved ? now : infoSwitchedOn(now))
    const info = saved?.type === 'scheduler' ? merged : completeHours(merged)

    const missing = await validateBeforeSave(ask, info)
    if (!missing.ok) return missing
    if (missing.data) return refuse(missing.data)
    if (leadsToEmptyMenu(mine, saved, menus.map, unsent)) return refuse('EMPTY_MENU')

    if (Object.keys(rest).length > 0) {
      const company = await ask(ivrs(mine.tn))
      if (!company.ok) return company
      const { ivrs: all = {} } = company.data
      const answer = await ask(updateIvrs(inOldWords(mergeMenus(rest, menus.opened, all), all, asItCame(all))))
      if (!answer.ok) return answer
      menus.keep(rest)
      rest = {}
    }
    return writeNumber(ask, info, newest.data)
  }
}
