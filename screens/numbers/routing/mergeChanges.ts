import { isStandardGreeting } from '@/core/company/greetings'
import { byEntry, byField, byKey, decision, isSame, type Merge, type Shape } from '@/core/form/merge'
import type {
  CustomRoute,
  IvrMenu,
  IvrMenuItem,
  TelnumInfo,
  TelnumRoute,
  TelnumSchedule,
  WorkingDay,
} from '@/core/requests/numbers'
import { findHours, usualHours, weekDays } from '../hours/schedule'
import { bringTo, findState, type State } from './convertRouting'
import { completeGreeting, fitGreeting, needsGreeting, type Info24H, type RoutePlace } from './routes'

/** Names are nobody's decision, nor is the target of a fax or a message: the app fills them in. */
const describeTarget = ({ type, target }: TelnumRoute = {}) =>
  type === 'fax' || type === 'hangup' ? type : `${type} ${target}`

/** Which one of the standard greetings it is, is nobody's decision: that follows the target, as the need for one does. */
function describeGreeting(route: TelnumRoute = {}, mine: TelnumRoute) {
  const { greeting } = needsGreeting(mine) ? completeGreeting(route, 'other') : route
  return isStandardGreeting(greeting) ? 'standard' : greeting || ''
}

/** The two decisions of a route: where calls go, and what callers hear. */
const decisions = [
  { fields: ['type', 'target', 'targetName', 'name', 'ftarget'], describe: describeTarget },
  { fields: ['greeting', 'custom'], describe: describeGreeting },
] as const
const together = decisions.map(({ fields }) => fields)

function mergeRoute<Route extends TelnumRoute>(place: RoutePlace, parts?: Shape<Route>['parts']): Merge<Route> {
  const mergeFields = byField<Route>({ parts, together })
  return (mine, opened, newest) => {
    const untouched = decisions.filter(({ describe }) => describe(mine, mine) === describe(opened, mine))
    const kept = Object.fromEntries(untouched.flatMap(({ fields }) => fields.map(field => [field, opened?.[field]])))
    const merged = mergeFields({ ...mine, ...kept }, opened, newest)
    // The message of a menu tells its keys: it comes and goes with the menu.
    const isMenuNews = (merged.type === 'ivr') !== (newest.type === 'ivr')
    if (isMenuNews) Object.assign(merged, { greeting: mine.greeting, custom: mine.custom })
    const isNews = together.flat().some(field => !isSame(merged[field], newest[field]))
    return isNews ? fitGreeting(merged, place) : merged
  }
}

/** Routes of the company's own are changed here, but none is made: one that somebody has deleted stays gone. */
const mergeOwnRoutes = (mine: CustomRoute[] = [], opened: CustomRoute[] = [], newest?: CustomRoute[]) =>
  newest?.map(route => {
    const [own = route, before = route] = [mine, opened].map(list => list.find(one => one.routeId === route.routeId))
    return mergeRoute<CustomRoute>('other')(own, before, route)
  })

/** Days off have hours, too: those that they get when somebody has them worked on. */
function toDecisions(day: WorkingDay | undefined) {
  const [start, end, ...others] = findHours(day) ?? usualHours
  return { dayOff: typeof day === 'string' ? day : undefined, start, end, others }
}

const mergeDay: Merge<WorkingDay> = (mine, opened, newest) => {
  const now = toDecisions(newest)
  const merged = byField<typeof now>()(toDecisions(mine), toDecisions(opened), now)
  return isSame(merged, now) ? newest : (merged.dayOff ?? [merged.start, merged.end, ...merged.others])
}

/** A number that works around the clock is a route itself. */
const mergeInfo = mergeRoute<Info24H>('24', {
  work: mergeRoute('work'),
  other: mergeRoute('other'),
  schedule: byField<TelnumSchedule>({
    parts: Object.fromEntries(weekDays.map(day => [day, mergeDay])),
    together: [['TimeZone', 'isTimeZoneHasBeenChanged']],
  }),
}) as Merge<TelnumInfo>

/**
 * The record of a number that two people change at once. Whether it is on, and its mode, come first: all that either of
 * them has changed goes where it belongs then.
 */
export function mergeChanges(mine: TelnumInfo, opened = mine, newest: TelnumInfo): TelnumInfo {
  const state = byField<State>()(findState(mine), findState(opened), findState(newest))
  const shown = bringTo(findState(mine), opened) // with all that the editor has filled in
  const [own, before, now] = [bringTo(state, mine), bringTo(state, shown), bringTo(state, newest)]
  const customRoutes = mergeOwnRoutes(own.customRoutes, before.customRoutes, now.customRoutes)
  return { ...mergeInfo(own, before, now), customRoutes }
}

/** Only the app leaves a menu without a name. */
const mergeName: Merge<string> = (mine, opened, newest) => decision(mine || newest, opened, newest)
const mergeKeys = byEntry(({ Button }: IvrMenuItem) => Button)

/** The same for voice menus, key by key. */
export const mergeMenus = byKey(byField<IvrMenu>({ parts: { Name: mergeName, Items: mergeKeys } }))
