import { useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { canScroll } from '../canScroll'
import { readArrow } from '../press/arrowKeys'
import type { DragAreaEvents, UseDragArea } from './types'

/** A wheel that rests this long has ended its movement, which turns one card however long it is. */
const WHEEL_REST_MS = 120

export const useDragArea: UseDragArea = events => {
  const view = useRef<View>(null)
  const isDragged = useEffectEvent(() => events.isDragged())
  const turn = useEffectEvent((step: 1 | -1) => events.onStep(step))

  useEffect(() => {
    const area: unknown = view.current
    if (area instanceof HTMLElement) return follow(area, { isDragged: () => isDragged(), onStep: step => turn(step) })
  }, [])

  return view
}

function follow(area: HTMLElement, { isDragged, onStep }: DragAreaEvents) {
  const end = new AbortController()
  const { signal } = end
  let wasDragged = false
  let lastTurn = 0

  // The browser would scroll with the finger, and call the end of a mouse's drag a click.
  addEventListener('touchmove', event => isDragged() && event.cancelable && event.preventDefault(), {
    signal,
    passive: false,
  })
  addEventListener('mouseup', () => (wasDragged = isDragged()), { signal, capture: true })
  const refuseClick = (event: MouseEvent) => {
    if (wasDragged) event.stopPropagation()
    wasDragged = false
  }
  area.addEventListener('click', refuseClick, { signal, capture: true })

  const onKeyDown = (event: KeyboardEvent) => {
    const step = readArrow(event)
    if (step && !event.defaultPrevented && !area.closest('[inert]')) onStep(step)
  }
  addEventListener('keydown', onKeyDown, { signal })

  const onWheel = (event: WheelEvent) => {
    const { deltaX, deltaY, timeStamp } = event
    const isUpright = Math.abs(deltaY) > Math.abs(deltaX)
    if (isUpright && isInScroller(event.target, area)) return
    if (timeStamp - lastTurn > WHEEL_REST_MS) onStep((isUpright ? deltaY : deltaX) > 0 ? 1 : -1)
    lastTurn = timeStamp
  }
  area.addEventListener('wheel', onWheel, { signal, passive: true })

  return () => end.abort()
}

/** Whether something under the mouse is taller than its place. */
function isInScroller(target: EventTarget | null, area: HTMLElement) {
  for (let element = target; element instanceof HTMLElement && element !== area; element = element.parentElement) {
    if (canScroll(element)) return true
  }
  return false
}
