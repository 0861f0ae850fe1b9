import { objectExists } from '@/core/requests/employees'
import type { TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import type { Answer } from '@/core/session/types'
import { noteRefusal } from '@/core/session/useFailedLoad'
import type { Ask } from '@/core/session/useLoad'
import { cloneInfo } from '@/core/utils/collections'
import { isByRoute } from './routes'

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
  const copy = isByRoute(info) ? await forgetGone(cloneInfo(info)) : cloneInfo(info)
  if (copy.work && !isByRoute(info)) copy.work = await forgetGone(copy.work)
  if (copy.other) copy.other = await forgetGone(copy.other) // also beside a route around the clock, to come back to
  return copy
}

export type MissingTarget = 'SAVE_TEXT_NO_GROUP' | 'SAVE_TEXT_NO_ACC' | 'SAVE_TEXT_NO_OTHER'

/** The first route that leads to nobody, in the words for the user; nothing when all lead somewhere. */
export async function validateBeforeSave(ask: Ask, info: TelnumInfo): Promise<Answer<MissingTarget | undefined>> {
  const routes: (Target | undefined)[] = isByRoute(info) ? [info] : [info.work, info.other]
  for (const [index, route] of routes.entries()) {
    if (!route || !canGo(route)) continue
    const answer = await checkAccountOrGroupExsist(ask, route)
    if (!answer.ok) return answer
    if (!answer.data) return { ok: true, data: nameMissing(route, index === 1) }
  }
  return { ok: true, data: undefined }
}

function nameMissing({ type }: TelnumRoute | Target, isOther: boolean): MissingTarget {
  if (isOther) return 'SAVE_TEXT_NO_OTHER'
  return type === 'group' ? 'SAVE_TEXT_NO_GROUP' : 'SAVE_TEXT_NO_ACC'
}
