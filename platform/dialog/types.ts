import type { Ref } from 'react'
import type { View, ViewProps } from 'react-native'

/**
 * Props for the view around a popup: a screen reader says its name and reads nothing of what lies below.
 * Where screen readers have a gesture for "away with it", that calls `onEscape`.
 */
export type UseDialog = (name: string, onEscape: () => void) => ViewProps & { ref?: Ref<View> }

/**
 * Has a message read aloud as it comes, without moving the reader there: props for the view that shows it.
 * An empty one is silent.
 */
export type UseSpokenNotice = (text: string) => ViewProps

/**
 * Props for the view around the entries of a menu that is a dialog: the focus begins at the chosen entry,
 * and the arrow keys lead from one to the next.
 */
export type UseMenuKeys = () => ViewProps & { ref?: Ref<View> }
