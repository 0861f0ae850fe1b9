import type { Answer, Ask } from '@/core/exchange/types'
import { unknownObject } from '@/core/loading/checkEntity'
import { getTelnumInfo, type TelnumInfo } from '@/core/requests/numbers'

/** The record of a number as the exchange has it now. */
export async function readNumber(ask: Ask, tn: string): Promise<Answer<TelnumInfo>> {
  const answer = await ask(getTelnumInfo(tn))
  if (!answer.ok) return answer
  const { telnum } = answer.data
  return telnum ? { ok: true, data: telnum } : unknownObject
}
