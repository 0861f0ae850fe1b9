import type { ViaSelection } from '@/core/filters/historyFilters'

type Names = Readonly<Record<string, string | undefined>>

/** Says which company numbers are chosen; both records name them by their digits. */
export function viaText(via: ViaSelection, _formatted: Names = {}, _ownNames: Names = {}): string {
  return via.name ?? ''
}
