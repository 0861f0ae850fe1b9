import { createContext, useContext, useState } from 'react'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'

/** Most answers are there before: a sign would only flicker. */
const PATIENCE_MS = 300

/** The item that a list draws. Its controls are used again for another one, with their state. */
export const ItemContext = createContext('')

/**
 * Whether something is under way that a tap has begun, for the tapped control to show it. A popup over the page, such
 * as a question before the next step, is sign enough.
 */
export function useWaiting() {
  const item = useContext(ItemContext)
  const scene = useScene()
  const [waiting, setWaiting] = useState<string>()

  /** Takes what the action of the tap returns: most have ended by then. */
  async function waitFor(work: unknown) {
    if (!(work instanceof Promise)) return
    let isInFront = false
    let timer: ReturnType<typeof setTimeout> | undefined
    function look() {
      if (isInFront === scene.isOnTop()) return
      isInFront = !isInFront
      clearTimeout(timer)
      if (isInFront) timer = setTimeout(() => setWaiting(item), PATIENCE_MS)
      else setWaiting(undefined)
    }
    look()
    const stopLooking = store.subscribe(look)
    try {
      await work
    } finally {
      stopLooking()
      clearTimeout(timer)
      setWaiting(undefined)
    }
  }

  return { isWaiting: waiting === item, waitFor }
}
