import type { Chosen } from '@/core/company/checkChosen'
import type { Answer, Ask } from '@/core/exchange/types'
import { noteRefusal } from '@/core/loading/useFailedLoad'
import { objectExists } from '@/core/requests/employees'
import type { IvrMap, TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { isByRoute, type Info24H } from './routes'

type Target = Pick<TelnumInfo, 'type' | 'target'>

/** Only departments and employees can go while a route leads to them. */
const canGo = ({ type }: Target) => type === 'group' || type === 'account'

/** Whether a route still leads to somebody. An exchange that doesn't say is no proof that he has gone. */
export async function checkAccountOrGroupExsist(ask: Ask, { target }: Target): Promise<Answer<boolean>> {
  if (!target) return { ok: true, data: false }
  const answer = await ask(objectExists(target))
  if (answer.ok) return { ok: true, data: !!answer.data }
  noteRefusal(answer, 'objectExists', 'objectExists')
  return answer
}

const nobody = { target: null, targetName: '', name: '' }

/** The record, in which no route leads to somebody who has gone. */
export async function checkDeletedAccOrGroup(ask: Ask, info: TelnumInfo): Promise<TelnumInfo> {
  const forgetGone = async <Route extends Target>(route: Route): Promise<Route> => {
    const answer = canGo(route) && route.target ? await checkAccountOrGroupExsist(ask, route) : undefined
    return answer?.ok && !answer.data ? { ...route, ...nobody } : route
  }
  const copy: TelnumInfo = isByRoute(info) ? await forgetGone(info) : { ...info }
  if (copy.work && !isByRoute(info)) copy.work = await forgetGone(copy.work)
  if (copy.other) copy.other = await forgetGone(copy.other) // also beside a route around the clock, to come back to
  return copy
}

export type MissingTarget = 'SAVE_TEXT_NO_GROUP' | 'SAVE_TEXT_NO_ACC' | 'SAVE_TEXT_NO_OTHER'

/** The reason is the key of its words. */
export const isIncomplete = (error: unknown): error is MissingTarget => /^SAVE_TEXT_/.test(String(error))

/** Fails when one of the main routes leads to nobody: the user has to complete it first. */
export async function validateBeforeSave(ask: Ask, info: TelnumInfo): Promise<Answer<unknown>> {
  for (const [index, route] of listMainRoutes(info).entries()) {
    if (!canGo(route)) continue
    const answer = await checkAccountOrGroupExsist(ask, route)
    if (!answer.ok) return answer
    if (!answer.data) return { ok: false, reason: 'refused', error: nameMissing(route, index === 1) }
  }
  return { ok: true, data: undefined }
}

const listMainRoutes = (info: TelnumInfo): (TelnumRoute | Info24H)[] =>
  isByRoute(info) ? [info] : [info.work ?? {}, info.other ?? {}]

function nameMissing({ type }: Target, isOther: boolean): MissingTarget {
  if (isOther) return 'SAVE_TEXT_NO_OTHER'
  return type === 'group' ? 'SAVE_TEXT_NO_GROUP' : 'SAVE_TEXT_NO_ACC'
}

/** Something that can be chosen, and the place where it is. */
interface Choice {
  place: string
  kind?: Chosen['kind']
  id?: string | null
}

const kinds: Partial<Record<string, Chosen['kind']>> = { group: 'department', account: 'employee', acc: 'employee' }

/** But for the targets of the main routes, which are always looked for. */
export function listRouteChoices(info: TelnumInfo): Choice[] {
  const ownRoutes = (!isByRoute(info) && info.customRoutes) || []
  const routes = [...listMainRoutes(info), ...ownRoutes]
  return [
    ...routes.map(({ greeting }, index): Choice => ({ place: `greeting ${index}`, kind: 'sound', id: greeting })),
    ...ownRoutes.map(({ routeId, type = '', target }) => ({ place: routeId, kind: kinds[type], id: target })),
  ]
}

export const listMenuChoices = (menus: IvrMap): Choice[] =>
  Object.entries(menus).flatMap(([menu, { voice, Items = [] }]): Choice[] => [
    { place: menu, kind: 'sound', id: voice },
    ...Items.map(({ Button, Action = '', Data }) => ({ place: `${menu} ${Button}`, kind: kinds[Action], id: Data })),
  ])

/** What the exchange doesn't have at the same place. */
export function findNewlyChosen(choices: readonly Choice[], held: readonly Choice[]) {
  const known = new Set(held.map(choice => JSON.stringify(choice)))
  return choices.filter((choice): choice is Choice & Chosen => {
    return !!choice.kind && !!choice.id && !known.has(JSON.stringify(choice))
  })
}
