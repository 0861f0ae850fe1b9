import { asItCame } from '@/core/exchange/kinds'
import type { Ask } from '@/core/exchange/types'
import { noteRefusal } from '@/core/loading/useFailedLoad'
import { setTelnumInfo, type TelnumInfo } from '@/core/requests/numbers'
import { inOldWords } from './inOldWords'

/** Stores the record of a number. `newest` is the one that was read just before. */
export async function writeNumber(ask: Ask, info: TelnumInfo, newest: TelnumInfo) {
  const answer = await ask(setTelnumInfo(inOldWords(info, newest, asItCame(newest))))
  if (!answer.ok) noteRefusal(answer, 'setTelnumInfoRequest', 'setTelnumInfoRequest')
  return answer
}
