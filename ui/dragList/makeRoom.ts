import { Animated } from 'react-native'
import { nativeDriver } from '@/platform/motion'

const SLIDE_MS = 150

export interface MovingRow {
  height: number
  /** How far it is drawn from its place. */
  shift: Animated.Value
}

/** Rows that make room for the one that is dragged. None is drawn anew: each has its own shift. */
export function makeRoom(rows: readonly MovingRow[], dragged: number) {
  const edges = rows.reduce<number[]>((all, { height }) => [...all, (all.at(-1) ?? 0) + height], [0])
  const top = (row: number) => edges[row] ?? 0
  const bottom = (row: number) => top(row + 1)
  const middle = (row: number) => (top(row) + bottom(row)) / 2
  const last = rows.length - 1
  const own = { top: top(dragged), bottom: bottom(dragged) }
  let place = dragged

  function slide(row: number, toValue: number) {
    const shift = rows[row]?.shift ?? new Animated.Value(0)
    return Animated.timing(shift, { toValue, duration: SLIDE_MS, useNativeDriver: nativeDriver })
  }

  /** How far a row gives way while the dragged one has its new place. */
  function wayOf(row: number) {
    if (dragged < row && row <= place) return own.top - own.bottom
    return place <= row && row < dragged ? own.bottom - own.top : 0
  }

  function findPlace(distance: number) {
    let next = dragged
    while (next < last && own.bottom + distance > middle(next + 1)) next++
    while (next > 0 && own.top + distance < middle(next - 1)) next--
    return next
  }

  return {
    /** Moves the row so far from where it was, but never out of the list. */
    drag(wanted: number) {
      const distance = Math.max(-own.top, Math.min(wanted, bottom(last) - own.bottom))
      rows[dragged]?.shift.setValue(distance)
      const before = place
      place = findPlace(distance)
      if (place === before) return
      for (let row = Math.min(before, place); row <= Math.max(before, place); row++) {
        if (row !== dragged) slide(row, wayOf(row)).start()
      }
    },
    /** Lets the row come to rest, then tells its new place. */
    drop(onRest: (place: number) => void) {
      const way = place > dragged ? bottom(place) - own.bottom : top(place) - own.top
      slide(dragged, way).start(() => onRest(place))
    },
  }
}

export const findRow = (rows: readonly MovingRow[], y: number) => {
  let edge = 0
  return y < 0 ? -1 : rows.findIndex(({ height }) => (edge += height) > y)
}
