import { useEffect, useReducer } from 'react'
import type { VirtualList as VirtualListType } from './types'

const RETRY_MS = 3000

let List: VirtualListType | undefined
const arrival = fetchList()

/** In a file of its own: it weighs as much as React itself, and the sign-in has no list. */
async function fetchList(): Promise<void> {
  try {
    List = (await import('@legendapp/list/react-native')).LegendList
  } catch {
    await new Promise(resolve => setTimeout(resolve, RETRY_MS)) // a browser that was cut off asks again
    return fetchList()
  }
}

/** In a browser an `Animated.event` is a plain function, which the list takes as it is. */
export const VirtualList: VirtualListType = props => {
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    if (!List) void arrival.then(redraw)
  }, [])
  return List ? <List {...props} /> : null
}
