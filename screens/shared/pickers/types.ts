import type { ShortEntry } from '@/core/utils/collections'

export interface PickerProps {
  title?: string
  /** The login or id that is chosen now. */
  selectedKey?: string | null
  /** Called when the picker has closed after a choice; leaving it without one changes nothing. */
  selectedMethod: (key: string, name: string) => void
  /** What the choice is for: shown while nothing is chosen. */
  topText?: string
}

export interface GroupsPickerProps {
  title?: string
  /** The departments that are chosen now. */
  selectedGroupsInitial?: readonly ShortEntry[]
  /** Gets the whole new list when the user leaves. */
  selectedMethod: (groups: ShortEntry[]) => void
}
