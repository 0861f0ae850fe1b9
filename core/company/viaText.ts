import type { ViaSelection } from '@/core/filters/historyFilters'
import { readablePhone } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'

type Names = Readonly<Record<string, string | undefined>>

/** Says which company numbers are chosen; both records name them by their digits. */
export function viaText({ name, numbers = [], allLength }: ViaSelection, formatted: Names = {}, ownNames: Names = {}) {
  if (name) return name
  const [number] = numbers
  if (!number) return currentTexts.HISTORY_ALL_NUMBERS
  if (numbers.length > 1) return `${numbers.length} ${currentTexts.FILTERS_NUMBERS} ${allLength}`
  return ownNames[number] || formatted[number] || readablePhone(number)
}
