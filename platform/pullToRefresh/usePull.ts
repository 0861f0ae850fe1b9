import { useEffect, useRef, useState, type RefObject } from 'react'

const ENOUGH = 50
const FARTHEST = 80
/** A wheel that rests this long has ended its movement. */
const WHEEL_REST_MS = 200

/** How far the upper end of the list is being pulled: by a finger, or by the wheel. */
export function usePull(anchor: RefObject<HTMLElement | null>, onRefresh: () => void) {
  const [pulled, setPulled] = useState(0)
  const refresh = useRef(onRefresh)
  useEffect(() => {
    refresh.current = onRefresh
  })

  useEffect(() => {
    // Either the anchor lies in the scrolling element, or just before it.
    const scroller = (anchor.current?.nextElementSibling ?? anchor.current?.parentElement) as HTMLElement | null
    const list = isScrolling(scroller) ? scroller : anchor.current?.parentElement
    if (!list) return
    return followPull(list, setPulled, () => refresh.current())
  }, [anchor])

  return pulled
}

const isScrolling = (element: HTMLElement | null): element is HTMLElement =>
  !!element && /auto|scroll/.test(getComputedStyle(element).overflowY)

function followPull(list: HTMLElement, setPulled: (distance: number) => void, refresh: () => void) {
  const end = new AbortController()
  const isAtTop = () => list.scrollTop <= 0
  let start: number | undefined
  let distance = 0
  let wheelRest: ReturnType<typeof setTimeout> | undefined

  const pull = (next: number) => {
    distance = Math.min(Math.max(next, 0), FARTHEST)
    setPulled(distance)
  }
  const release = () => {
    if (distance >= ENOUGH) refresh()
    start = undefined
    if (distance) pull(0)
  }

  const onTouchMove = (event: TouchEvent) => {
    const y = event.touches[0]?.clientY ?? 0
    if (start === undefined) return
    const isTaken = event.defaultPrevented // something in the list follows the finger
    if (!isAtTop() || y < start || isTaken) return pull(0)
    if (event.cancelable) event.preventDefault()
    pull((y - start) / 2)
  }

  // Only a turn that begins at the top counts: the rest of a long way up must not load the list anew.
  const onWheel = (event: WheelEvent) => {
    if (wheelRest === undefined) start = isAtTop() ? 0 : undefined
    clearTimeout(wheelRest)
    wheelRest = setTimeout(() => {
      wheelRest = undefined
      release()
    }, WHEEL_REST_MS)
    if (start !== undefined) pull(distance - event.deltaY / 4)
  }

  const { signal } = end
  list.style.overscrollBehaviorY = 'contain' // or the browser loads the whole page anew
  list.addEventListener('touchstart', event => (start = isAtTop() ? event.touches[0]?.clientY : undefined), {
    signal,
    passive: true,
  })
  list.addEventListener('touchmove', onTouchMove, { signal, passive: false })
  list.addEventListener('touchend', release, { signal })
  list.addEventListener('touchcancel', () => pull(0), { signal })
  list.addEventListener('wheel', onWheel, { signal, passive: true })
  return () => {
    end.abort()
    clearTimeout(wheelRest)
  }
}
