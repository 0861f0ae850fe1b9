import type { ReactElement } from 'react'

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
}

/** Draws a vector image in one colour. */
export type VectorImage = (props: VectorImageProps) => ReactElement
