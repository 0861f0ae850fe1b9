import type { ReactElement } from 'react'

/** One part of a picture, filled; with a line width only its outline is drawn, with round ends. */
export interface Shape {
  path: string
  color: string
  opacity?: number
  line?: number
}

export interface IllustrationProps {
  shapes: readonly Shape[]
  /** The size that the shapes are drawn in. */
  box: { width: number; height: number }
}

/** Draws a picture of several colours, as big as its parent allows. Screen readers pass it by. */
export type Illustration = (props: IllustrationProps) => ReactElement
