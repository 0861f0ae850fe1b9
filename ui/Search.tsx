import type { Ref } from 'react'
import type { KeyboardTypeOptions } from 'react-native'

export interface SearchHandle {
  /** Empties the text without telling the screen. */
  clearSearchInput: () => void
}

export interface SearchProps {
  ref?: Ref<SearchHandle>
  placeholder?: string
  /** The text the bar starts with. */
  value?: string
  editable?: boolean
  isLoading?: boolean
  marginBottom?: number
  keyboardType?: KeyboardTypeOptions
  /** Gets the text without blanks around it. */
  onSearch?: (text: string) => void
  /** The text has become empty. */
  cleanSearch?: () => void
  handleSearchChange?: (text: string) => void
  testID?: string
}

/** The search bar over a list. */
export function Search(props: SearchProps) {
  return null
}
