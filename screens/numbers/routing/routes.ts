import { TN_GREETING, type StandardGreeting } from '@/core/company/greetings'
import { findMachineId } from '@/core/requests/menuIds'
import type { RouteType, TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { formatPhrase } from '@/texts/table'

/** The route of a number that works around the clock, or those within and outside working time. */
export type RoutePlace = '24' | 'work' | 'other'

/** What can be chosen for a route. Outside working time "external" stands for everybody on duty. */
export type RouteKind = NonNullable<TelnumRoute['type']>

/** What the target of a menu route says. */
const VOICE_MENU = 'ivr'
export const ANSWERING_MACHINE = 'ivr_rest'

export type Destination = Pick<TelnumRoute, 'type' | 'target' | 'targetName' | 'name'>

/** A number that works around the clock is a route itself. */
export interface Info24H extends Omit<TelnumInfo, 'type'> {
  type?: RouteType
}

export const isByRoute = (info: TelnumInfo): info is Info24H => !!info.type && info.type !== 'scheduler'

export const leadsToMenu = ({ type, target }: Pick<TelnumInfo, 'type' | 'target'>) =>
  type === 'ivr' && target !== ANSWERING_MACHINE

/** The exchange's own recording for a route. */
export function findStandardGreeting({ type, target }: TelnumRoute, place: RoutePlace): StandardGreeting {
  if (type === 'ivr') return target === ANSWERING_MACHINE ? TN_GREETING.GREETING_VOICEMAIL : TN_GREETING.GREETING_IVR
  if (type === 'hangup') return TN_GREETING.GREETING_OFFTIME
  return place === 'other' && type !== 'fax' ? TN_GREETING.GREETING_DUTY : TN_GREETING.GREETING_STD
}

/** Here the greeting says what the caller can do; without one he would hear nothing. */
export const needsGreeting = ({ type }: TelnumRoute) => type === 'ivr' || type === 'hangup'

/** Gives a route the greeting that it can't do without. */
export function completeGreeting<Route extends TelnumRoute>(route: Route, place: RoutePlace): Route {
  if (route.greeting || !needsGreeting(route)) return route
  return { ...route, greeting: findStandardGreeting(route, place), custom: false }
}

/** What the greeting screen tells. */
interface ChosenGreeting {
  greetingOn?: boolean
  isCustomGreeting: boolean
  /** Storage name of the company's file. */
  greeting?: string | null
}

/** Gives a route the chosen greeting. A standard one that is chosen already stays what it is. */
export function takeGreeting(route: TelnumRoute, place: RoutePlace, chosen: ChosenGreeting): TelnumRoute {
  const { greetingOn, isCustomGreeting, greeting } = chosen
  if (!greetingOn && !needsGreeting(route)) return { ...route, greeting: undefined, custom: undefined }
  if (isCustomGreeting && greeting) return { ...route, greeting, custom: true }
  if (route.greeting && !route.custom) return route
  return { ...route, greeting: findStandardGreeting(route, place), custom: false }
}

/** The company's own greeting stays, a standard one becomes that of the target. */
export function fitGreeting<Route extends TelnumRoute>(route: Route, place: RoutePlace): Route {
  if (route.custom || !route.greeting) return completeGreeting(route, place)
  return { ...route, greeting: findStandardGreeting(route, place), custom: false }
}

/** Leads a route elsewhere. */
export const leadTo = <Route extends TelnumRoute>(route: Route, place: RoutePlace, to: Destination): Route =>
  fitGreeting({ ...route, target: undefined, targetName: undefined, name: undefined, ftarget: undefined, ...to }, place)

/** A record has plain spaces between its words. */
export const nameMenu = (tn: string, isOther: boolean) =>
  replaceSpacesWithOne(formatPhrase(isOther ? 'IVR_VOICE_MENU_REST' : 'IVR_VOICE_MENU', tn))

/** The destination of a kind that needs no further choice. */
export function describeKind(kind: RouteKind, route: TelnumRoute, place: RoutePlace, tn: string, rootId: string) {
  const isOther = place === 'other'
  const menuName = nameMenu(tn, isOther)
  const destinations: Partial<Record<RouteKind, Destination>> = {
    ivr: { type: 'ivr', target: VOICE_MENU, targetName: place === 'work' ? null : menuName, name: rootId },
    auto: { type: 'ivr', target: ANSWERING_MACHINE, targetName: menuName, name: findMachineId(tn) },
    fax: isOther
      ? { type: 'fax', target: 'fax', targetName: null }
      : { type: 'fax', target: route.target, targetName: route.targetName },
    hangup: { type: 'hangup' },
    external: { type: 'external', target: '' },
  }
  return destinations[kind]
}
