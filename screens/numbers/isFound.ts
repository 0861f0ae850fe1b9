import type { TelnumSummary } from '@/core/requests/numbers'
import { contains } from '@/core/utils/collections'

/** A search with a digit in it is for a number, however it is written; any other for a name. */
export function isFound({ tn, tnn }: TelnumSummary, search: string) {
  const needle = search.replace(/\D/g, '') || search
  return [tn, tnn].some(text => contains(text, needle))
}
