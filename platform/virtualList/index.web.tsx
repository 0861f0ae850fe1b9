import { useEffect, useState } from 'react'
import type { VirtualList as VirtualListType } from './types'

const RETRY_MS = 3000

let list: VirtualListType | undefined
const arrival = fetchList()

/** In a file of its own: it weighs as much as React itself, and the sign-in has no list. */
async function fetchList(): Promise<VirtualListType> {
  try {
    list = (await import('@legendapp/list/react-native')).LegendList
    return list
  } catch {
    await new Promise(resolve => setTimeout(resolve, RETRY_MS)) // a browser that was cut off asks again
    return fetchList()
  }
}

/** In a browser an `Animated.event` is a plain function, which the list takes as it is. */
export const VirtualList: VirtualListType = props => {
  const [List, setList] = useState(() => list)
  useEffect(() => {
    if (!List) void arrival.then(arrived => setList(() => arrived))
  }, [List])
  return List ? <List {...props} /> : null
}
