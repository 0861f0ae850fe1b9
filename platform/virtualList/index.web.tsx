import { useEffect, useState } from 'react'
import { loadPart } from '../loadPart'
import type { FetchList, VirtualList as VirtualListType } from './types'

let list: VirtualListType | undefined
let arrival: Promise<VirtualListType> | undefined

/** In a file of its own: it weighs as much as React itself, and the sign-in has no list. */
export const fetchList: FetchList = () =>
  (arrival ??= loadPart(() => import('@legendapp/list/react-native')).then(({ LegendList }) => (list = LegendList)))

/** In a browser an `Animated.event` is a plain function, which the list takes as it is. */
export const VirtualList: VirtualListType = props => {
  const [List, setList] = useState(() => list)
  useEffect(() => {
    if (!List) void fetchList().then(arrived => setList(() => arrived))
  }, [List])
  return List ? <List {...props} /> : null
}
