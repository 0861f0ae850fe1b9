import { isStandardGreeting } from '@/core/company/greetings'
import { findMachineId, findRootId } from '@/core/company/voiceMenus'
import { isSame } from '@/core/form/keepNewest'
import type { IvrMap, TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { isByRoute, leadsToMenu } from './routes'

type Change = <Route extends TelnumRoute | TelnumInfo>(route: Route, menuId: string) => Route

/** The record of a number, changed wherever its calls come to a menu or to the answering machine. */
function changeMenuRoutes(info: TelnumInfo, change: Change): TelnumInfo {
  const { tn, work, other, customRoutes } = info
  const follow: Change = (route, rootId) =>
    route.type === 'ivr' ? change(route, leadsToMenu(route) ? rootId : findMachineId(tn)) : route

  if (info.type !== 'scheduler') return follow(info, findRootId(tn))
  return {
    ...info,
    work: work && follow(work, findRootId(tn)),
    other: other && follow(other, findRootId(tn, true)),
    customRoutes: customRoutes?.map(route => follow(route, findRootId(tn, true, route.routeId))),
  }
}

/** What the routes of a number say of the menus that its calls begin with, by the menus' ids. */
function listMenus(info: TelnumInfo) {
  const menus = new Map<string, unknown>()
  changeMenuRoutes(info, (route, id) => {
    menus.set(id, describe(route))
    return route
  })
  return menus
}

const describe = ({ name, targetName, greeting }: TelnumRoute | TelnumInfo) => ({ name, targetName, greeting })

export const findRoots = (info: TelnumInfo) => [...listMenus(info).keys()]

/**
 * Callers hear the message that a menu has. A route names the same one from the moment that it is led there, or that the
 * message is changed; and the menu's id when anything in the menu is. Else both stay as they came.
 */
export function nameMenus(info: TelnumInfo, opened: TelnumInfo, map: IvrMap = {}, loaded: IvrMap = {}): TelnumInfo {
  const before = isByRoute(info) === isByRoute(opened) ? listMenus(opened) : undefined
  const isChanged = (root: string) => Object.keys(map).some(id => isWithin(root, id) && !isSame(map[id], loaded[id]))

  return changeMenuRoutes(info, (route, id) => {
    const voice = map[id]?.voice
    const named = route.name && isChanged(id) ? { ...route, name: id } : route
    if (!voice || (isSame(describe(route), before?.get(id)) && voice === loaded[id]?.voice)) return named
    return { ...named, greeting: voice, custom: !isStandardGreeting(voice) }
  })
}

/** It is that menu, or one that its keys lead to. */
const isWithin = (root: string, id: string) => id.startsWith(root) && /^(_\d)*$/.test(id.slice(root.length))
