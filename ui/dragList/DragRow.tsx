import { memo, type ReactElement } from 'react'
import { StyleSheet, type Animated, type ViewProps } from 'react-native'
import { MovingView } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { DragHandle } from './DragHandle'

export interface DragRows<Item> {
  data: readonly Item[]
  keyOf: (item: Item) => string
  /** What a screen reader calls the row's handle. */
  nameOf: (item: Item) => string
  /** Has to show the handle somewhere. */
  renderRow: (item: Item, handle: ReactElement, index: number) => ReactElement
}

interface DragRowProps {
  /** The list's own properties: they stay the same while a row is dragged. */
  rows: DragRows<unknown>
  index: number
  shift: Animated.Value | undefined
  isDragged: boolean
  gesture: ViewProps
  onStep: (from: number, step: 1 | -1) => void
  /** Where each row's height is noted, under its key. */
  heights: Map<string, number>
}

/** Drawn again when it is taken and when it is let go, not on its way. */
export const DragRow = memo(function DragRow(props: DragRowProps) {
  const { rows, index, shift, isDragged, gesture, onStep, heights } = props
  const styles = useStyles(makeStyles)
  const item = rows.data[index]

  const handle = (
    <DragHandle
      name={rows.nameOf(item)}
      place={index}
      count={rows.data.length}
      gesture={gesture}
      onStep={step => onStep(index, step)}
    />
  )
  return (
    <MovingView
      isOneOfMany
      y={shift}
      onLayout={({ nativeEvent }) => heights.set(rows.keyOf(item), nativeEvent.layout.height)}
      style={isDragged && styles.dragged}
    >
      {rows.renderRow(item, handle, index)}
    </MovingView>
  )
})

const makeStyles = ({ colors, shadows }: Theme) =>
  StyleSheet.create({
    dragged: { zIndex: 1, backgroundColor: colors.BACKGROUND, ...shadows.slightlyElevatedContent },
  })
