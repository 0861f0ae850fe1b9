import type { LegendListRef } from '@legendapp/list/react-native'
import { useImperativeHandle, useMemo, useRef, type ReactElement, type Ref } from 'react'
import { StyleSheet, View, type ScrollViewProps } from 'react-native'
import { VirtualList } from '@/platform/virtualList'
import { PullToRefresh } from './PullToRefresh'
import { StickyTitle, useStuckTitle } from './StuckTitle'
import { useScreenSize } from './useScreenSize'

export interface ListHandle {
  scrollToTop: (animated?: boolean) => void
  /** Brings the row with this key to the top, below a sticky title. */
  scrollToKey: (key: string, animated?: boolean) => void
}

export interface ListProps<Item> {
  ref?: Ref<ListHandle>
  data: readonly Item[]
  /** Names a row among the others; the same one for as long as the row is the same. */
  keyOf: (item: Item) => string
  /** A row that leaves the screen is used again for another item, with whatever state it keeps. */
  renderRow: (item: Item, index: number) => ReactElement | null
  /** In points at the normal text size. Leave it out, or `undefined` for a row, where the content decides. */
  rowHeight?: number | ((item: Item, index: number) => number | undefined)
  /** A row that stays at the top until the next one of its kind comes: the title of a day. */
  isSticky?: (item: Item) => boolean
  /** Anything else the rows are drawn from: when it changes they are drawn again. */
  extraData?: unknown
  /** The list is near its end: time for the next page. */
  onEndReached?: () => void
  refreshing?: boolean
  onRefresh?: () => void
  /** False while something in the list follows the finger: then it can't be pulled either. */
  scrollEnabled?: boolean
  header?: ReactElement | null
  footer?: ReactElement | null
  /** Shown in place of the rows when there are none. */
  empty?: ReactElement | null
  /** May be an `Animated.event` with the native driver. */
  onScroll?: ScrollViewProps['onScroll']
  onScrollBeginDrag?: ScrollViewProps['onScrollBeginDrag']
  testID?: string
}

/** The one list of the app: it draws only the rows in view. */
export function List<Item>({
  ref,
  data,
  keyOf,
  renderRow,
  rowHeight,
  isSticky,
  extraData,
  onEndReached,
  refreshing = false,
  onRefresh,
  scrollEnabled = true,
  header,
  footer,
  empty,
  testID,
  ...scrollView
}: ListProps<Item>) {
  const list = useRef<LegendListRef>(null)
  const titles = useStuckTitle()
  const { fontScale } = useScreenSize()
  const stickyRows = useMemo(() => (isSticky ? indicesOf(data, isSticky) : undefined), [data, isSticky])
  const heightOf = typeof rowHeight === 'function' ? rowHeight : () => rowHeight
  // The last row is never a title.
  const lastRow = data.at(-1)
  const usualHeight = (lastRow && heightOf(lastRow, data.length - 1)) ?? LOW_ROW

  useImperativeHandle(
    ref,
    () => ({
      scrollToTop: (animated = true) => void list.current?.scrollToOffset({ offset: 0, animated }),
      scrollToKey: (key, animated = true) => {
        const state = list.current?.getState()
        const row = state?.indexByKey(key)
        if (!state || row === undefined) return

        const title = stickyRows?.findLast(index => index <= row) ?? row
        const viewOffset = title === row ? 0 : state.sizeAtIndex(title)
        void list.current?.scrollToKey({ key, animated, viewOffset })
      },
    }),
    [stickyRows],
  )

  return (
    <View testID={testID} style={styles.fill}>
      <VirtualList
        ref={list}
        data={data}
        keyExtractor={item => keyOf(item) || UNNAMED}
        renderItem={({ item, index }) =>
          isSticky?.(item) ? (
            <StickyTitle titles={titles} index={index}>
              {renderRow(item, index)}
            </StickyTitle>
          ) : (
            renderRow(item, index)
          )
        }
        getItemType={item => (isSticky?.(item) ? 'title' : 'row')}
        recycleItems
        extraData={extraData}
        // With another text size only the row itself knows how high it is.
        getFixedItemSize={fontScale === 1 ? heightOf : undefined}
        estimatedItemSize={usualHeight * fontScale}
        stickyHeaderIndices={stickyRows}
        onStickyHeaderChange={titles.change}
        onEndReached={onEndReached}
        onEndReachedThreshold={1}
        refreshControl={
          onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} enabled={scrollEnabled} />
        }
        scrollEnabled={scrollEnabled}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        ListEmptyComponent={empty}
        keyboardShouldPersistTaps="handled"
        style={FILL}
        {...scrollView}
      />
    </View>
  )
}

function indicesOf<Item>(data: readonly Item[], wanted: (item: Item) => boolean) {
  const indices: number[] = []
  data.forEach((item, index) => wanted(item) && indices.push(index))
  return indices
}

/** The list prepares so many rows as would fill it if none were higher. */
const LOW_ROW = 60

/** An empty key would stop the whole page once its row is gone. */
const UNNAMED = ' '

/** Goes to a plain element in a browser, so it must be a plain record. */
const FILL = { flex: 1 }

const styles = StyleSheet.create({ fill: FILL })
