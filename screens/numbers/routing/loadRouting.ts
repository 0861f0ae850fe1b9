import type { Answer, Ask } from '@/core/exchange/types'
import { ivrs, type IvrsReply, type TelnumInfo } from '@/core/requests/numbers'
import { checkDeletedAccOrGroup } from './checkTargets'
import { readNumber } from './readNumber'

export interface LoadedRouting {
  info: TelnumInfo
  /** Missing when the exchange refuses to tell the company's menus: the rest can be edited all the same. */
  company?: IvrsReply
}

/** What the editor of a number begins with. */
export async function loadRouting(ask: Ask, tn: string): Promise<Answer<LoadedRouting>> {
  const number = await readNumber(ask, tn)
  if (!number.ok) return number

  const menus = await ask(ivrs(tn))
  if (!menus.ok && menus.reason !== 'refused') return menus
  const info = await checkDeletedAccOrGroup(ask, number.data)
  return { ok: true, data: { info, company: menus.ok ? menus.data : undefined } }
}
