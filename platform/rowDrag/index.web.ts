import { useEffect, useEffectEvent, useRef } from 'react'
import type { View, ViewProps } from 'react-native'
import { HOLD_MS, SLOP } from './gesture'
import type { RowDragEvents, StandStill, UseRowDrag } from './types'

/** The gesture itself keeps the page from scrolling; a page without its scroll bar would be laid out anew. */
export const standStill: StandStill = {}

const grip: object = { dataSet: { grip: true }, style: { touchAction: 'none', cursor: 'grab' } }
const handle: ViewProps = grip

export const useRowDrag: UseRowDrag = events => {
  const area = useRef<View>(null)
  const pick = useEffectEvent((y: number) => events.onPick(y))
  const move = useEffectEvent((y: number) => events.onMove(y))
  const drop = useEffectEvent(() => events.onDrop())

  useEffect(() => {
    const element: unknown = area.current
    if (!(element instanceof HTMLElement)) return
    return follow(element, { onPick: y => pick(y), onMove: y => move(y), onDrop: () => drop() })
  }, [])

  return { area: { ref: area }, handle }
}

/** What a browser would do with a finger that rests or moves, or with a turned wheel. */
const ownWays = ['touchmove', 'wheel', 'contextmenu', 'selectstart', 'dragstart']

function follow(area: HTMLElement, { onPick, onMove, onDrop }: RowDragEvents) {
  const end = new AbortController()
  const { signal } = end
  let start: PointerEvent | undefined
  let hold: ReturnType<typeof setTimeout> | undefined
  let isPicked = false
  let wasDragged = false

  function pick(event: PointerEvent) {
    isPicked = true
    onPick(event.clientY)
  }

  function letGo() {
    clearTimeout(hold)
    start = undefined
    if (!isPicked) return
    isPicked = false
    wasDragged = true
    onDrop()
  }

  function touch(event: PointerEvent) {
    if (event.button || !event.isPrimary) return
    start = event
    wasDragged = false
    if (event.target instanceof Element && event.target.closest('[data-grip]')) pick(event)
    else hold = setTimeout(pick, HOLD_MS, event)
  }

  function move(event: PointerEvent) {
    if (isPicked) onMove(event.clientY)
    else if (start && Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) > SLOP)
      clearTimeout(hold)
  }

  area.addEventListener('pointerdown', touch, { signal })
  area.addEventListener('click', event => wasDragged && event.stopPropagation(), { signal, capture: true })
  addEventListener('pointermove', move, { signal })
  for (const event of ['pointerup', 'pointercancel']) addEventListener(event, letGo, { signal })
  for (const way of ownWays) {
    addEventListener(way, event => isPicked && event.cancelable && event.preventDefault(), { signal, passive: false })
  }

  return () => {
    clearTimeout(hold)
    end.abort()
  }
}
