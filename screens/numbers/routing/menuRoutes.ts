import { isOwnSound } from '@/core/company/greetings'
import { isSame } from '@/core/form/merge'
import { findMachineId, findRootId } from '@/core/requests/menuIds'
import type { IvrMap, TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { completeGreeting, isByRoute, leadsToMenu } from './routes'

type Change = <Route extends TelnumRoute | TelnumInfo>(route: Route, menuId: string) => Route

/** The record of a number, changed wherever its calls come to a menu or to the answering machine. */
function changeMenuRoutes(info: TelnumInfo, change: Change): TelnumInfo {
  const { tn, work, other, customRoutes } = info
  const follow: Change = (route, rootId) =>
    route.type === 'ivr' ? change(route, leadsToMenu(route) ? rootId : findMachineId(tn)) : route

  if (isByRoute(info)) return follow(info, findRootId(tn))
  return {
    ...info,
    work: work && follow(work, findRootId(tn)),
    other: other && follow(other, findRootId(tn, true)),
    customRoutes: customRoutes?.map(route => follow(route, findRootId(tn, true, route.routeId))),
  }
}

export type MenuRoutes = ReadonlyMap<string, TelnumRoute | TelnumInfo>

/** The routes of a number that lead to a menu or to the answering machine, by the ids of these. */
export function listMenuRoutes(info: TelnumInfo): MenuRoutes {
  const routes = new Map<string, TelnumRoute | TelnumInfo>()
  changeMenuRoutes(info, (route, id) => {
    routes.set(id, route)
    return route
  })
  return routes
}

/** It is that menu, or one that its keys lead to. */
export const isWithin = (root: string, id: string) => id.startsWith(root) && /^(_\d)*$/.test(id.slice(root.length))

/**
 * Callers hear the message that a menu has. From the moment that a route is led there, or gets another greeting, both
 * say the same; a sound that the company has given the menu stays. Else both are left as they came.
 */
export function agreeOnMessages(info: TelnumInfo, old: MenuRoutes, menus: IvrMap) {
  const agreed = { ...menus }
  const agree: Change = (route, id) => {
    const menu = menus[id]
    if (!menu || isSame(describe(route), describe(old.get(id)))) return route
    const greeting = isOwnSound(menu.voice) ? menu.voice : route.greeting
    agreed[id] = { ...menu, voice: greeting }
    return { ...route, greeting, custom: isOwnSound(greeting) }
  }
  return { info: changeMenuRoutes(info, agree), menus: agreed }
}

function describe(route: TelnumRoute | TelnumInfo = {}) {
  const { name, targetName, greeting } = completeGreeting(route as TelnumRoute, '24')
  return { name, targetName, greeting }
}

/** Older versions have led routes of the company's own to another menu than the one that is edited for them. */
export const nameMenus = (info: TelnumInfo, isTouched: (root: string) => boolean) =>
  changeMenuRoutes(info, (route, root) => (route.name && isTouched(root) ? { ...route, name: root } : route))
