import type { Ref } from 'react'
import type { ScrollViewProps, View, ViewProps } from 'react-native'

/** Heights are those of the finger on the screen. */
export interface RowDragEvents {
  /** The finger or the mouse has taken hold of a row. */
  onPick: (pageY: number) => void
  onMove: (pageY: number) => void
  /** It has let go, or the system has taken the touch away. */
  onDrop: () => void
}

interface RowDrag {
  /** For the view around the rows. */
  area: ViewProps & { ref?: Ref<View> }
  /** For what takes hold at once. Anywhere else in a row it takes a long press. */
  handle: ViewProps
}

/** Tells how rows are dragged. */
export type UseRowDrag = (events: RowDragEvents) => RowDrag

/** For the scroll view around the rows while one is dragged. */
export type StandStill = ScrollViewProps
