import { startTransition, useEffect, useMemo, useRef, useState, type ReactElement } from 'react'
import { Animated, StyleSheet, View, type ScrollView, type ScrollViewProps } from 'react-native'
import { standStill } from '@/platform/rowDrag'
import { ScrollViewWrapper } from '../pages/ScrollViews'
import { DragRow, type DragRows } from './DragRow'
import { useDrag } from './useDrag'

interface DragListProps<Item> extends DragRows<Item> {
  /** The user has put a row elsewhere: told once, when it has come to rest. Give the new order back as `data`. */
  onReorder: (data: Item[]) => void
  /** Scroll with the rows. */
  header?: ReactElement | null
  footer?: ReactElement | null
  onScroll?: ScrollViewProps['onScroll']
  testID?: string
}

/** So many rows are drawn at once; the others follow in such steps as soon as there is time. */
const ROWS_AT_ONCE = 20

/** A page whose rows are dragged into another order: by their handles, by a long press, or with keys. */
export function DragList<Item>(props: DragListProps<Item>) {
  const { data, keyOf, onReorder, header, footer, onScroll, testID } = props
  const scrollView = useRef<ScrollView>(null)
  const frame = useRef<View>(null)
  const content = useRef<View>(null)
  const rows = useRef<View>(null)
  const [heights] = useState(() => new Map<string, number>())
  const shifts = useMemo(() => data.map(() => new Animated.Value(0)), [data])
  const count = useGrowing(data.length)

  const { gesture, dragged, stepBy } = useDrag({
    page: { scrollView, frame, content, rows },
    shifts,
    heightOf: row => heights.get(data[row] ? keyOf(data[row]) : '') ?? 0,
    onMoved(from, to) {
      const moved = data.slice(from, from + 1)
      onReorder(data.toSpliced(from, 1).toSpliced(to, 0, ...moved))
    },
  })

  return (
    <View ref={frame} testID={testID} style={styles.page}>
      <ScrollViewWrapper ref={scrollView} onScroll={onScroll} {...(dragged !== undefined && standStill)}>
        <View ref={content}>
          {header}
          <View ref={rows}>
            <View {...gesture.area}>
              {data.slice(0, count).map((item, index) => (
                <DragRow
                  key={keyOf(item)}
                  rows={props as DragRows<unknown>}
                  index={index}
                  shift={shifts[index]}
                  isDragged={index === dragged}
                  gesture={gesture.handle}
                  onStep={stepBy}
                  heights={heights}
                />
              ))}
            </View>
          </View>
          {footer}
        </View>
      </ScrollViewWrapper>
    </View>
  )
}

function useGrowing(end: number) {
  const [count, setCount] = useState(ROWS_AT_ONCE)
  useEffect(() => {
    if (count >= end) return
    const next = setTimeout(() => startTransition(() => setCount(count + ROWS_AT_ONCE)))
    return () => clearTimeout(next)
  }, [count, end])
  return count
}

const styles = StyleSheet.create({ page: { flex: 1 } })
