import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Filled paths in a box. */
export interface Drawing {
  path: string
  /** Lies under the path, in a faint tint of its colour. */
  ground?: string
  /** "left top width height"; by default that of the Material Symbols. */
  box?: string
}

export const BOX = '0 -960 960 960'
export const GROUND_OPACITY = 0.12

export interface VectorImageProps {
  drawing: Drawing
  color: string
  width: number
  height: number
  mirrorX: boolean
  mirrorY: boolean
  /** Its place among others. */
  style?: StyleProp<ViewStyle>
}

/** Draws a vector image in one colour. */
export type VectorImage = (props: VectorImageProps) => ReactElement

export const mirror = (x: boolean, y: boolean): ViewStyle | undefined =>
  x || y ? { transform: [{ scaleX: x ? -1 : 1 }, { scaleY: y ? -1 : 1 }] } : undefined
