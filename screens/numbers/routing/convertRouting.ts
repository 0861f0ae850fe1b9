import { TN_GREETING } from '@/core/company/greetings'
import { findMachineId } from '@/core/requests/menuIds'
import type { TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { currentTexts } from '@/texts/table'
import { giveHours } from '../hours/schedule'
import { ANSWERING_MACHINE, completeGreeting, isByRoute, nameMenu, type Info24H, type RoutePlace } from './routes'

/** "group" stands for around the clock. */
export type Mode = 'scheduler' | 'group'

/** What decides over all the rest of a record. */
export interface State {
  isOff: boolean
  mode: Mode
}

export const findState = (info: TelnumInfo): State => ({
  isOff: !!info.disabled,
  mode: isByRoute(info) ? 'group' : 'scheduler',
})

/** The record of a number as it is in another state. */
export function bringTo({ isOff, mode }: State, info: TelnumInfo): TelnumInfo {
  const copy = isOff ? info : infoSwitchedOn(info)
  return mode === 'scheduler' ? infoToScheduler(copy) : infoTo24H(copy)
}

/** A number that nobody has ever routed: the user has to choose the department. */
const nowhere: TelnumRoute = { type: 'group', target: '', targetName: '', ...standard(TN_GREETING.GREETING_STD) }

function standard(greeting: string) {
  return { greeting, custom: false }
}

/** A menu never begins in silence. */
const completeMenu = <Route extends TelnumRoute>(route: Route, place: RoutePlace) =>
  route.type === 'ivr' ? completeGreeting(route, place) : route

/** The record of a number as it is by schedule. Its one route becomes that of the working time; that of another time stays. */
export function infoToScheduler(info: TelnumInfo): TelnumInfo {
  if (!isByRoute(info)) return completeRoutes(info)

  const { type, target, targetName, name, greeting, custom } = info
  const isFax = type === 'fax'
  const work: TelnumRoute = {
    type: isFax ? 'account' : type,
    target: (!isFax && target) || '',
    targetName: (!isFax && targetName) || currentTexts.NO_SELECT,
    name: type === 'ivr' ? name : undefined,
    greeting,
    custom,
  }
  const schedule = giveHours(info.schedule)
  return { ...info, type: 'scheduler', work: completeMenu(work, 'work'), other: findOther(info), schedule }
}

/** The route outside working time that the number has had before, or else the answering machine. */
function findOther({ tn, other }: TelnumInfo): TelnumRoute {
  if (other?.type) return completeMenu(other, 'other')
  return {
    type: 'ivr',
    target: ANSWERING_MACHINE,
    targetName: nameMenu(tn, true),
    name: findMachineId(tn),
    ...standard(TN_GREETING.GREETING_VOICEMAIL),
  }
}

function completeRoutes(info: TelnumInfo): TelnumInfo {
  const { type, disabled, schedule, work, other, customRoutes } = info
  return {
    ...info,
    // A number that is switched on needs a mode, and its hours; one that stays off is left as it is.
    ...(!type && !disabled && { type: 'scheduler', schedule: giveHours(schedule) }),
    work: work && completeMenu(work, 'work'),
    other: other && completeMenu(other, 'other'),
    customRoutes: customRoutes?.map(route => completeMenu(route, 'other')),
  }
}

/** The record of a number as it is around the clock. The route of the working time becomes its only one. */
export function infoTo24H(info: TelnumInfo): Info24H {
  if (isByRoute(info)) return completeMenu(info, '24')

  const { type, target, targetName, name, greeting, custom } = info.work ?? nowhere
  const route: TelnumRoute = { type: type ?? 'group', target: target ?? '', targetName, name, greeting, custom }
  return { ...info, ftarget: undefined, ...completeMenu(route, '24') } as Info24H
}

/** The record of a number as it is once it takes calls, with the usual routes where it has none. */
export function infoSwitchedOn(info: TelnumInfo): TelnumInfo {
  const { disabled, ...copy } = info
  if (!disabled) return info
  if (isByRoute(copy)) return copy
  const { work, other } = copy
  return {
    ...copy,
    work: work?.type ? work : { ...standard(TN_GREETING.GREETING_STD), ...work, type: 'group' },
    other: other?.type ? other : { ...standard(TN_GREETING.GREETING_OFFTIME), ...other, type: 'hangup' },
    schedule: giveHours(copy.schedule),
  }
}
