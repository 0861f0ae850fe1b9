import type { PressPlace } from '@/platform/press/types'
import type { Icon } from '../icons/icons'

/** What every popup tells its opener. */
export interface PopupEvents {
  onOpen?: () => void
  /** Called once, whatever has closed the popup; by a message a quarter of a second later. */
  onClose?: () => void
}

/** One entry of a list to choose from. */
export interface ChoiceItem<Key extends string | number = string | number> {
  key: Key
  text: string
  icon?: Icon
  /** Leads on to another page, in place of being chosen. */
  onPress?: () => void
  /** The company would have to buy it first: `onBlocked` tells so, in place of choosing it. */
  isBlocked?: boolean
}

export interface ChoiceProps<Key extends string | number = string | number> extends PopupEvents {
  items: readonly ChoiceItem<Key>[]
  /** The current entry: pressing it only closes the list. */
  selectedKey?: Key
  onSelect(key: Key): void
  onBlocked?(key: Key): void
  /** The user has closed the list without a choice. */
  onCancel?: () => void
}

export interface DropDownProps<Key extends string | number = string | number> extends ChoiceProps<Key> {
  /** Of the pressed row, which the menu is laid over. */
  place: PressPlace
}
