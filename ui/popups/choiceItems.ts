import { buyIcon } from '@/theme/markIcons'
import type { Theme } from '@/theme/types'
import type { Icon } from '../icons/icons'
import type { ChoiceItem, ChoiceProps } from '../rows/choices'

/** What a press on an entry does. The list is gone by then, because what comes next may be a list again. */
export function pickItem({ key, isBlocked, onPress }: ChoiceItem, { selectedKey, ...choice }: ChoiceProps) {
  if (isBlocked) choice.onBlocked?.(key)
  else if (onPress) onPress()
  else if (key !== selectedKey) choice.onSelect(key)
}

/** Tells what a press on an entry does, where it doesn't choose it. */
export function findMark({ isBlocked, onPress }: ChoiceItem, theme: Theme): Icon | Icon[] | undefined {
  if (isBlocked) {
    return buyIcon(theme)
  }
  return onPress && { name: 'angle_right', color: 'MIST15' }
}
