import type { StyleProp, ViewStyle } from 'react-native'

export interface IconBLKProps {
  name?: string
  /** A colour, or its name in the palette. */
  color?: string
  size?: number | { width: number; height: number }
  mirrorX?: boolean
  mirrorY?: boolean
  isInverted?: boolean
  style?: StyleProp<ViewStyle>
}

export function IconBLK(props: IconBLKProps) {
  return null
}
