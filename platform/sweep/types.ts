import type { ComponentProps } from 'react'
import type { Animated } from 'react-native'

/**
 * Style of an `Animated.View` as wide as its parent: it sweeps from the left edge to the right one, rests and begins
 * again. Those shown together move in step, and nothing runs while none is on screen.
 */
export type UseSweep = (width: number) => ComponentProps<typeof Animated.View>['style']
