import { startTransition, useCallback, useEffect, useRef, useState } from 'react'
import type { Animated } from 'react-native'
import { lightTick } from '@/platform/haptics'
import { useRowDrag } from '@/platform/rowDrag'
import { lookAtPage, type PageParts, type PageView } from './lookAtPage'
import { findRow, makeRoom, type MovingRow } from './makeRoom'

/** This near to the edge of the page it begins to scroll, by so much a frame at most. */
const EDGE = 80
const FASTEST = 14

interface DragOptions {
  page: PageParts
  /** Those of the rows; the same list for as long as the rows are the same. */
  shifts: readonly Animated.Value[]
  heightOf: (row: number) => number
  onMoved: (from: number, to: number) => void
}

/** Follows the finger with a row, and scrolls the page when it comes to its edge. */
export function useDrag(options: DragOptions) {
  const [dragged, setDragged] = useState<number>()
  const latest = useRef(options)
  const finger = useRef({ y: 0, isDown: false })
  const frame = useRef(0)

  useEffect(() => void (latest.current = options))
  useEffect(() => () => cancelAnimationFrame(frame.current), [])

  const measureRows = () => latest.current.shifts.map((shift, row) => ({ shift, height: latest.current.heightOf(row) }))

  async function pick(y: number) {
    finger.current = { y, isDown: true }
    const page = await lookAtPage(latest.current.page)
    const rows = measureRows()
    const row = findRow(rows, y - page.rowsTop)
    if (row < 0 || !finger.current.isDown) return
    lightTick()
    setDragged(row)
    follow(page, rows, row, y)
  }

  function follow(page: PageView, rows: readonly MovingRow[], row: number, start: number) {
    const room = makeRoom(rows, row)
    const { shifts } = latest.current
    const isCurrent = () => shifts === latest.current.shifts
    let scrolled = 0

    function rest(place: number) {
      setDragged(undefined)
      if (place !== row && isCurrent()) startTransition(() => latest.current.onMoved(row, place))
    }

    function step() {
      const { y, isDown } = finger.current
      if (!isCurrent()) return setDragged(undefined) // the list has changed under the finger
      if (!isDown) return room.drop(rest)
      scrolled += page.scrollBy(speedAt(y - page.seen.top, page.seen.height))
      room.drag(y - start + scrolled)
      frame.current = requestAnimationFrame(step)
    }
    step()
  }

  const gesture = useRowDrag({
    onPick: y => void pick(y),
    onMove: y => void (finger.current.y = y),
    onDrop: () => void (finger.current.isDown = false),
  })

  /** The same by keys: the row changes places with its neighbour, and stays in sight. */
  const stepBy = useCallback(async (row: number, step: 1 | -1) => {
    const { page, heightOf, onMoved, shifts } = latest.current
    const neighbour = row + step
    if (!shifts[neighbour]) return
    onMoved(row, neighbour)
    const top = shifts.slice(0, neighbour).reduce((sum, _shift, index) => sum + heightOf(index), 0)
    const { reveal } = await lookAtPage(page)
    reveal(top, heightOf(neighbour))
  }, [])

  return { gesture, dragged, stepBy }
}

/** How fast the page scrolls while the finger is at this height of it. */
function speedAt(y: number, height: number) {
  const depth = y < EDGE ? y - EDGE : Math.max(0, y - (height - EDGE))
  return Math.max(-1, Math.min(depth / EDGE, 1)) * FASTEST
}
