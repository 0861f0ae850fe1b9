import { checkChosen } from '@/core/company/checkChosen'
import { checkInfoIvr, findOwnIvrs } from '@/core/company/voiceMenus'
import { asItCame } from '@/core/exchange/kinds'
import type { Answer, Ask, Failure } from '@/core/exchange/types'
import { isMissing, isSame } from '@/core/form/merge'
import { findMachineId } from '@/core/requests/menuIds'
import { ivrs, updateIvrs, type IvrMenu, type IvrsReply, type TelnumInfo } from '@/core/requests/numbers'
import { isObjectEmpty } from '@/core/utils/collections'
import { findNewlyChosen, listMenuChoices } from './checkTargets'
import { findState } from './convertRouting'
import { inOldWords } from './inOldWords'
import { agreeOnMessages, isWithin, listMenuRoutes, nameMenus, type MenuRoutes } from './menuRoutes'
import { findTouched, layOver, type MenuAccess, type NumberMenus } from './useMenus'

/** Calls would come to a menu without keys. */
export const emptyMenu: Failure = { ok: false, reason: 'refused', error: 'EMPTY_MENU' }

/**
 * Sends the menus that the calls of a number come to, and answers its record as it goes with them. `before` is the
 * record that the exchange has. Where no menu answers, none matters; older exchanges keep theirs to themselves.
 */
export async function saveMenus(
  ask: Ask,
  info: TelnumInfo,
  before: TelnumInfo,
  menus: MenuAccess,
): Promise<Answer<TelnumInfo>> {
  if (!menus.company || listMenuRoutes(info).size === 0) return { ok: true, data: info }
  const company = await ask(ivrs(info.tn))
  if (!company.ok) return company
  const { ivrs: all = {} } = company.data
  if (isMissing(findOwnIvrs(menus.company, info.tn), company.data.ivrs)) return { ok: false, reason: 'refused' }

  const plan = planMenus(info, before, menus, company.data)
  if (!plan) {
    menus.take(company.data) // the user goes on with what is there
    return emptyMenu
  }
  const areThere = await checkChosen(ask, plan.chosen)
  if (!areThere.ok) return areThere
  if (!isObjectEmpty(plan.unsent)) {
    const answer = await ask(updateIvrs(inOldWords(plan.unsent, all, asItCame(all))))
    if (!answer.ok) return answer
  }
  menus.take({ ...company.data, ivrs: { ...all, ...plan.unsent } })
  return { ok: true, data: plan.info }
}

/** Nothing when calls would newly come to a menu that is empty, or that somebody has deleted. */
function planMenus(info: TelnumInfo, before: TelnumInfo, menus: NumberMenus, newest: IvrsReply) {
  const { tn } = info
  const [opened = {}, held = {}] = [menus.company, newest].map(reply => reply && findOwnIvrs(reply, tn))
  const merged = layOver(menus, newest)
  const roots = [...listMenuRoutes(info).keys()]
  const touched = findTouched(menus)
  const isTouched = (root: string) => touched.some(id => isWithin(root, id))

  const isSameMode = findState(info).mode === findState(before).mode
  const oldRoutes: MenuRoutes = isSameMode ? listMenuRoutes(before) : new Map()
  const newRoots = roots.filter(id => isTouched(id) || !oldRoutes.has(id))
  const isGone = (id: string) => !!opened[id] && !held[id]
  const isEmpty = (id: string) => id !== findMachineId(tn) && !checkInfoIvr(merged, id)
  if ([...touched, ...newRoots].some(isGone) || newRoots.some(isEmpty)) return undefined

  const agreed = agreeOnMessages(info, oldRoutes, merged)
  const isWanted = (id: string) => !!held[id] || roots.some(root => isWithin(root, id))
  const isUnsent = ([id, menu]: [string, IvrMenu]) => !isGone(id) && isWanted(id) && !isSame(menu, held[id])
  const unsent = Object.fromEntries(Object.entries(agreed.menus).filter(isUnsent))
  return {
    info: nameMenus(agreed.info, isTouched),
    chosen: findNewlyChosen(listMenuChoices(unsent), listMenuChoices(held)),
    unsent,
  }
}
