import type { PopupLeftIconItem } from '@/ui/popups/types'
import type { CallInfo } from '../types'

/** What can be done with a call: the menu of its card, and of its row when that is pressed long. */
export function menuGeneration(_call: CallInfo, _place: 'card' | 'row'): PopupLeftIconItem[] {
  return []
}
