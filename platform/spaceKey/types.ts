import type { GestureResponderEvent } from 'react-native'

export interface SpaceKey {
  onKeyDown?: (event: { key: string; repeat: boolean; preventDefault: () => void }) => void
}

/** Props for a pressable that is no plain button (a switch, a tab, a choice): the space key presses it as well. */
export type PressBySpace = (onPress: (event: GestureResponderEvent) => void) => SpaceKey
