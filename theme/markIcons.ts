import { isIos } from '@/platform/look'
import type { Theme } from './types'

const SIZE = 30

/** The mark of a row of which one can be chosen; iOS marks the chosen one only. */
export function radioButtonIcon(selected: boolean, { Forwarder }: Theme) {
  if (isIos) return checkButtonIcon(selected, { Forwarder })
  return selected
    ? { name: 'radio_bttn_selected' as const, size: SIZE, color: Forwarder.backgroundColorActive }
    : { name: 'radio_bttn_unselected' as const, size: SIZE, color: Forwarder.backgroundColorInactive }
}

/** The mark of a chosen row; none for the others. */
export const checkButtonIcon = (selected: boolean, { Forwarder }: Pick<Theme, 'Forwarder'>) =>
  selected ? { name: 'check' as const, size: SIZE, color: Forwarder.backgroundColorActive } : null

/** The mark of what the company's version lacks. */
export const buyIcon = ({ effectiveSale }: Pick<Theme, 'effectiveSale'>) => [
  { name: 'need_to_buy' as const, color: effectiveSale.background },
  { name: 'need_to_buy1' as const, color: effectiveSale.text },
]
