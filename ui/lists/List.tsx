import type { LegendListRef } from '@legendapp/list/react-native'
import { useMemo, useRef, type ReactElement, type Ref } from 'react'
import { StyleSheet, View, type ScrollViewProps } from 'react-native'
import { isIos } from '@/platform/look'
import { VirtualList } from '@/platform/virtualList'
import { ItemContext } from '../buttons/useWaiting'
import { PullToRefresh } from '../pages/PullToRefresh'
import { useScreenSize } from '../useScreenSize'
import { StickyTitle, useStuckTitle } from './StuckTitle'
import { useFirstRows } from './useFirstRows'
import { useListHandle, type ListHandle } from './useListHandle'

export interface ListProps<Item> {
  ref?: Ref<ListHandle>
  data: readonly Item[]
  /** Names a row among the others; the same one for as long as the row is the same. */
  keyOf: (item: Item) => string
  /** A row that leaves the screen is used again for another item, with whatever state it keeps. */
  renderRow: (item: Item, index: number) => ReactElement | null
  /** In points at the normal text size. Leave it out, or `undefined` for a row, where the content decides. */
  rowHeight?: number | ((item: Item, index: number) => number | undefined)
  /** How high such a row usually is: as many are prepared at first as fill the list. */
  usualHeight?: number
  /** What was searched for, or the like: with another subject the list begins anew, at its top. */
  subject?: string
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
  data: allRows,
  keyOf,
  renderRow,
  rowHeight,
  usualHeight = LOW_ROW,
  subject = '',
  isSticky,
  extraData,
  onEndReached,
  refreshing = false,
  onRefresh,
  scrollEnabled = true,
  header,
  footer,
  empty,
  onScroll,
  testID,
  ...scrollView
}: ListProps<Item>) {
  const heightOf = typeof rowHeight === 'number' ? () => rowHeight : rowHeight
  // The last row is never a title.
  const lastRow = allRows.at(-1)
  const estimate = (lastRow && heightOf?.(lastRow, allRows.length - 1)) ?? usualHeight
  const { rows: data, isWhole, isOpening, onDrawn } = useFirstRows(allRows, { subject, rowHeight: estimate })
  const list = useRef<LegendListRef>(null)
  const titles = useStuckTitle()
  const { fontScale } = useScreenSize()
  const stickyRows = useMemo(() => (isSticky ? indicesOf(data, isSticky) : undefined), [data, isSticky])

  const hasTitles = !!isSticky
  const followed = useMemo(() => (hasTitles ? titles.followScroll(onScroll) : onScroll), [hasTitles, titles, onScroll])
  useListHandle({ ref, list, isWhole, stickyRows })

  return (
    <View testID={testID} style={styles.fill}>
      <VirtualList
        ref={list}
        data={data}
        keyExtractor={item => keyOf(item) || UNNAMED}
        renderItem={({ item, index }) => {
          const row = <ItemContext value={keyOf(item)}>{renderRow(item, index)}</ItemContext>
          return isSticky?.(item) ? (
            <StickyTitle titles={titles} index={index}>
              {row}
            </StickyTitle>
          ) : (
            row
          )
        }}
        getItemType={isSticky && (item => (isSticky(item) ? 'title' : 'row'))}
        recycleItems
        onLoad={onDrawn}
        extraData={extraData}
        // With another text size only the row itself knows how high it is.
        getFixedItemSize={fontScale === 1 ? heightOf : undefined}
        estimatedItemSize={estimate * fontScale}
        stickyHeaderIndices={stickyRows}
        onStickyHeaderChange={titles.change}
        onEndReached={isWhole ? onEndReached : undefined}
        onEndReachedThreshold={NEAR_END}
        refreshControl={
          onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} enabled={scrollEnabled} />
        }
        scrollEnabled={scrollEnabled}
        ListHeaderComponent={isSticky ? <View onLayout={titles.followHeader}>{header}</View> : header}
        ListFooterComponent={isOpening ? null : footer}
        ListEmptyComponent={empty}
        onScroll={followed}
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

/** Heights of the list that are still to come when the next page is asked for: a flick covers several of them. */
const NEAR_END = isIos ? 2.6 : 4.6

/** The list prepares so many rows as would fill it if none were higher. */
const LOW_ROW = 60

/** An empty key would stop the whole page once its row is gone. */
const UNNAMED = ' '

/** Goes to a plain element in a browser, so it must be a plain record. */
const FILL = { flex: 1 }

const styles = StyleSheet.create({ fill: FILL })
