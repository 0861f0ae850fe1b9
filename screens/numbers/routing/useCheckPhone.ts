import { useEntityCheck } from '@/core/loading/useEntityCheck'
import { getTelnumInfo } from '@/core/requests/numbers'
import { returnToPhones } from './returnToPhones'

/** Makes sure that the company still has a number. When it has gone, the user is brought back to the list. */
export const useCheckPhone = () =>
  useEntityCheck({ command: getTelnumInfo, field: 'telnum', goneText: 'TELNUM_NOT_AVAILABLE', onGone: returnToPhones })
