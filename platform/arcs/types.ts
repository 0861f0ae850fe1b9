import type { ReactElement } from 'react'

export interface Arc {
  /** Of the middle of its line, which is so wide. */
  radius: number
  width: number
  color: string
  /** How much of the circle it covers in the end, 0 to 1. */
  share: number
  /** How long it grows, in milliseconds. */
  duration: number
}

interface ArcsProps {
  /** Of the square that they are drawn in; all have its middle as theirs. */
  size: number
  /** The first lies lowest. What changes while they grow is shown once they are there. */
  arcs: readonly Arc[]
}

/**
 * Arcs that grow clockwise from twelve o'clock when they are first shown. Nothing is drawn by React meanwhile.
 * Where the system asks for less motion they are there at once.
 */
export type Arcs = (props: ArcsProps) => ReactElement
