import { getTelnumInfo, type TelnumInfo } from '@/core/requests/numbers'
import { unknownObject } from '@/core/session/checkEntity'
import type { Answer } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'

/** The record of a number as the exchange has it now. */
export async function readNumber(ask: Ask, tn: string): Promise<Answer<TelnumInfo>> {
  const answer = await ask(getTelnumInfo(tn))
  if (!answer.ok) return answer
  const { telnum } = answer.data
  return telnum ? { ok: true, data: telnum } : unknownObject
}
