import type { LegendList } from '@legendapp/list/react-native'

/** A list that draws only the rows in view. Its `onScroll` may be an `Animated.event`. */
export type VirtualList = typeof LegendList
