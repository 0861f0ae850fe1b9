import { checkInfoIvr, findMachineId, findRootId } from '@/core/company/voiceMenus'
import type { IvrMap, IvrMenu, TelnumInfo } from '@/core/requests/numbers'
import { leadsToMenu } from './routes'

/** Compares records by what would be sent of them. */
export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** Ids of the menus that the calls of a number begin with. */
function findRoots({ tn, type, target, work, other, customRoutes = [] }: TelnumInfo) {
  if (type !== 'scheduler') return type === 'ivr' ? [findMenu({ type, target }, findRootId(tn), tn)] : []
  const routes = [
    { route: work, root: findRootId(tn) },
    { route: other, root: findRootId(tn, true) },
    ...customRoutes.map(route => ({ route, root: findRootId(tn, true, route.routeId) })),
  ]
  return routes.flatMap(({ route, root }) => (route?.type === 'ivr' ? [findMenu(route, root, tn)] : []))
}

const findMenu = (route: Pick<TelnumInfo, 'type' | 'target'>, root: string, tn: string) =>
  leadsToMenu(route) ? root : findMachineId(tn)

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
