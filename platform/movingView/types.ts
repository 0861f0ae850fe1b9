import type { ReactElement } from 'react'
import type { Animated, ViewProps } from 'react-native'

export type Moving = Animated.Value | Animated.AnimatedInterpolation<number>

interface MovingViewProps extends ViewProps {
  /** How far it is moved to the right and down. */
  x?: Moving
  y?: Moving
  opacity?: Moving
}

/** A view that keeps to a finger: it is moved as a picture, and nothing in it is drawn anew. */
export type MovingView = (props: MovingViewProps) => ReactElement
