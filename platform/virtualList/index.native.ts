import { AnimatedLegendList } from '@legendapp/list/animated'
import type { FetchList, VirtualList as VirtualListType } from './types'

/** Its own type forgets what the items are. */
export const VirtualList = AnimatedLegendList as VirtualListType

export const fetchList: FetchList = async () => VirtualList
