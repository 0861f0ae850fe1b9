import { setTelnumInfo, type TelnumInfo } from '@/core/requests/numbers'
import { asItCame } from '@/core/session/kinds'
import type { Ask } from '@/core/session/useLoad'
import { noteRefusal } from '@/core/session/useFailedLoad'
import { inOldWords } from './inOldWords'

/** Stores the record of a number. `newest` is the one that was read just before. */
export async function writeNumber(ask: Ask, info: TelnumInfo, newest: TelnumInfo) {
  const answer = await ask(setTelnumInfo(inOldWords(info, newest, asItCame(newest))))
  if (!answer.ok) noteRefusal(answer, 'setTelnumInfoRequest', 'setTelnumInfoRequest')
  return answer
}
