import { createContext, useState, useSyncExternalStore, type ReactNode } from 'react'

/** Whether a list holds the title around it at its top while the rows move below. */
export const StuckContext = createContext(false)

/** Which title a list holds at its top. Only titles hear of a change, so the rows are not drawn again. */
function createStuckTitle() {
  let stuck = -1
  const listeners = new Set<() => void>()

  return {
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
  return <StuckContext value={isStuck}>{children}</StuckContext>
}
