import { createContext, useState } from 'react'

/** A tap is judged this long after it: by then its highlight has been seen. */
const JUDGED_AFTER_MS = 350
const SHORTEST_WAIT_MS = 500

/** A guard against double taps: once an action has run, taps that come due within the wait are dropped. */
export function createSingleClick() {
  let busy = false

  function singleClick(action: () => void, wait = SHORTEST_WAIT_MS) {
    setTimeout(() => {
      if (busy) return
      busy = true
      setTimeout(() => (busy = false), Math.max(SHORTEST_WAIT_MS, wait))
      action()
    }, JUDGED_AFTER_MS)
  }

  return { singleClick }
}

/** A guard that lives as long as its screen. */
export const useSingleClick = () => useState(createSingleClick)[0]

/** The guard that list rows share: after one has acted, the others wait too. A popup gives its rows another one. */
export const SingleClickContext = createContext(createSingleClick())

export type SingleClick = ReturnType<typeof createSingleClick>['singleClick']
