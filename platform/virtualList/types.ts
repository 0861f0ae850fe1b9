import type { LegendList } from '@legendapp/list/react-native'

/** A list that draws only the rows in view. Its `onScroll` may be an `Animated.event`. */
export type VirtualList = typeof LegendList

/** Has the list at hand before the first screen asks for it. */
export type FetchList = () => Promise<VirtualList>
