import type { ComponentProps, ReactElement } from 'react'
import type { Animated, ViewProps } from 'react-native'

export type Moving = Animated.Value | Animated.AnimatedInterpolation<number>

interface MovingViewProps extends ViewProps {
  /** How far it is moved to the right and down. */
  x?: Moving
  y?: Moving
  opacity?: Moving
  /** For rows: hundreds that the browser kept ready to move would slow it down. */
  isOneOfMany?: boolean
}

/** A view that keeps to a finger: it is moved as a picture, and nothing in it is drawn anew. */
export type MovingView = (props: MovingViewProps) => ReactElement

/** Whether the user asked the system for less motion: what would slide, grow or turn stands in its place at once. */
export type WantsLessMotion = () => boolean

/** Whether the system itself can move things, without asking the app at each frame. */
export type NativeDriver = boolean

/**
 * Style of an `Animated.View` as wide as its parent: it sweeps from the left edge to the right one, rests and begins
 * again. Those shown together move in step, and nothing runs while none is on screen.
 */
export type UseSweep = (width: number) => ComponentProps<typeof Animated.View>['style']
