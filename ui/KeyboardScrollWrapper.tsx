import type { ReactNode, Ref } from 'react'
import type { ScrollViewProps } from 'react-native'

export interface KeyboardScrollHandle {
  scrollToPosition: (x: number, y: number) => void
  scrollToEnd: (animated?: boolean) => void
}

export interface KeyboardScrollWrapperProps extends Omit<ScrollViewProps, 'children'> {
  ref?: Ref<KeyboardScrollHandle>
  content: ReactNode
  noRight?: boolean
  /** The content starts under a translucent header. */
  withOpacityNav?: boolean
}

/** The scroll view of a form: the field in use stays above the keyboard. */
export function KeyboardScrollWrapper(props: KeyboardScrollWrapperProps) {
  return null
}
