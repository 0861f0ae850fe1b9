import { createContext, useState, useSyncExternalStore, type ReactNode } from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native'

/** How far the rows have gone below the title that a list holds at its top. All other titles get nothing. */
export const StuckContext = createContext<Animated.Value | undefined>(undefined)

type OnScroll = ScrollViewProps['onScroll']

/** Adds a listener to a function and to an `Animated.event` alike. The types of React Native lack it. */
const { forkEvent } = Animated as unknown as { forkEvent: (event: OnScroll, listener: OnScroll) => OnScroll }

/** Beyond this nothing changes. */
const FARTHEST = 10

/** Which title a list holds at its top. Only titles hear of a change, so the rows are not drawn again. */
function createStuckTitle() {
  let stuck = -1
  const listeners = new Set<() => void>()
  const passed = new Animated.Value(0)
  let shown = 0
  let headerHeight = 0

  /** The list says which title it holds, but not when it lets go of the first one. */
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const next = Math.min(FARTHEST, Math.max(0, nativeEvent.contentOffset.y - headerHeight))
    if (next === shown) return // most of the way nothing changes
    shown = next
    passed.setValue(next)
  }

  return {
    passed,
    followHeader: ({ nativeEvent }: LayoutChangeEvent) => void (headerHeight = nativeEvent.layout.height),
    followScroll: (onScroll: OnScroll) => forkEvent(onScroll, follow),
    isStuck: (index: number) => index === stuck,
    change({ index }: { index: number }) {
      stuck = index
      listeners.forEach(listener => listener())
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}

export const useStuckTitle = () => useState(createStuckTitle)[0]

interface StickyTitleProps {
  titles: ReturnType<typeof createStuckTitle>
  index: number
  children: ReactNode
}

export function StickyTitle({ titles, index, children }: StickyTitleProps) {
  const isStuck = useSyncExternalStore(
    titles.subscribe,
    () => titles.isStuck(index),
    () => false,
  )
  return <StuckContext value={isStuck ? titles.passed : undefined}>{children}</StuckContext>
}
