import { checkInfoIvr, findMachineId } from '@/core/company/voiceMenus'
import { isSame } from '@/core/form/keepNewest'
import type { IvrMap, IvrMenu, TelnumInfo } from '@/core/requests/numbers'
import { findRoots } from './menuRoutes'
import { leadsToMenu } from './routes'

/** A message that is empty is none. */
const withoutSilence = (menu: IvrMenu | undefined) => menu && { ...menu, voice: menu.voice || undefined }

export interface MenuStates {
  /** As they are edited. */
  map?: IvrMap
  /** As they were at first: some may have been made for this visit. */
  loaded?: IvrMap
  /** As the exchange has them. */
  held: IvrMap
}

/**
 * The menus that the exchange has to get with a record. One that was made for this visit counts only when calls lead to
 * it or somebody has changed it; where no menu answers, none of them matters.
 */
export function findUnsentMenus(info: TelnumInfo, { map = {}, loaded = {}, held }: MenuStates): IvrMap {
  const roots = findRoots(info)
  if (roots.length === 0) return {}
  const isUnused = (id: string) => !held[id] && !roots.includes(id) && isSame(map[id], loaded[id])
  const isHeld = (id: string) => isSame(withoutSilence(map[id]), withoutSilence(held[id]))
  return Object.fromEntries(Object.entries(map).filter(([id]) => !isHeld(id) && !isUnused(id)))
}

/** Calls would come to a menu without keys, and that is news. */
export function leadsToEmptyMenu(
  info: TelnumInfo,
  before: TelnumInfo | undefined,
  map: IvrMap | undefined,
  unsent: IvrMap,
) {
  const isNewRoute = leadsToMenu(info) && !(before && leadsToMenu(before))
  const roots = findRoots(info).filter(id => id !== findMachineId(info.tn))
  return roots.some(id => (isNewRoute || unsent[id]) && !checkInfoIvr(map, id))
}
