import { EMERGENCY_SHORT_NUMBERS } from '@/core/config/constants'
import { store } from '@/core/store/store'
import { maskPhone } from '@/core/utils/phones'
import { currentTexts, formatPhrase } from '@/texts/table'

/** An internal number as it is typed: digits, and no more than those of this company have. */
export const maskExtension = (text: string) => maskPhone(text).slice(0, store.getState().login.ed ?? undefined)

/** What may be wrong with an internal number, in the user's language. Each form shows what it looks for first. */
export function checkExtension(ext: string) {
  const { ed, isEmergencyNumEnabled } = store.getState().login
  const isEmergency = EMERGENCY_SHORT_NUMBERS.includes(Number(ext)) && !isEmergencyNumEnabled
  return {
    missing: !ext && `${currentTexts.GROUP_ERROR} ${currentTexts.GROUPS_INNER_NUM.toLowerCase()}`,
    length: ext.length !== (ed ?? ext.length) && formatPhrase('GROUP_ERROR_EXT_LEN_MIN_MAX', ed ?? ''),
    reserved: (ext.startsWith('0') || isEmergency) && currentTexts.GROUPE_EMERGENCY_NUMBER_PROHIBITED,
  }
}
