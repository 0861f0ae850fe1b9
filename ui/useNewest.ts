import { useCallback, useLayoutEffect, useRef } from 'react'

/** A function that never changes and calls the one of the newest drawing: who holds it need not be drawn again. */
export function useNewest<Args extends unknown[], Result>(work: (...args: Args) => Result) {
  const newest = useRef(work)
  useLayoutEffect(() => {
    newest.current = work
  })
  return useCallback((...args: Args) => newest.current(...args), [])
}
