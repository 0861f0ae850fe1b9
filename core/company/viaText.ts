import type { ViaSelection } from '@/core/filters/historyFilters'
import { readablePhone } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'

/** Says which company numbers are chosen. A single one is called by its own name, or as `readNumber` reads its digits. */
export function viaText(
  { name, numbers = [], allLength }: ViaSelection,
  readNumber: (digits: string) => string = readablePhone,
  ownNames: Readonly<Record<string, string | undefined>> = {},
) {
  if (name) return name
  const [number] = numbers
  if (!number) return currentTexts.HISTORY_ALL_NUMBERS
  if (numbers.length > 1) return `${numbers.length} ${currentTexts.FILTERS_NUMBERS} ${allLength}`
  return ownNames[number] || readNumber(number)
}
