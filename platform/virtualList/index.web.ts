import { LegendList } from '@legendapp/list/react-native'
import type { VirtualList as VirtualListType } from './types'

/** In a browser an `Animated.event` is a plain function, which the list takes as it is. */
export const VirtualList: VirtualListType = LegendList
