import { useEffect, useState } from 'react'
import { loadPart } from '../loadPart'
import type { VirtualList as VirtualListType } from './types'

let list: VirtualListType | undefined

/** In a file of its own: it weighs as much as React itself, and the sign-in has no list. */
const arrival = loadPart(() => import('@legendapp/list/react-native')).then(({ LegendList }) => (list = LegendList))

/** In a browser an `Animated.event` is a plain function, which the list takes as it is. */
export const VirtualList: VirtualListType = props => {
  const [List, setList] = useState(() => list)
  useEffect(() => {
    if (!List) void arrival.then(arrived => setList(() => arrived))
  }, [List])
  return List ? <List {...props} /> : null
}
