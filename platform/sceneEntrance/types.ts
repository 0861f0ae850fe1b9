import type { ComponentProps } from 'react'
import type { Animated } from 'react-native'

/** Where a scene comes from. */
export type Entrance = 'side' | 'bottom' | 'fade' | 'none'

/** Style of an `Animated.View` that fills the app: it comes in when it is first drawn. */
export type UseEntrance = (entrance: Entrance) => ComponentProps<typeof Animated.View>['style']
