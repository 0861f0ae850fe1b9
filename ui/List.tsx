import type { ReactElement, Ref } from 'react'
import type { ScrollViewProps } from 'react-native'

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
  renderRow: (item: Item, index: number) => ReactElement | null
  /** In points at the normal text size; `undefined` for a row whose content decides. */
  rowHeight: number | ((item: Item, index: number) => number | undefined)
  /** A row that stays at the top until the next one of its kind comes: the title of a day. */
  isSticky?: (item: Item) => boolean
  /** Anything else the rows are drawn from: when it changes they are drawn again. */
  extraData?: unknown
  /** The list is near its end: time for the next page. */
  onEndReached?: () => void
  refreshing?: boolean
  onRefresh?: () => void
  header?: ReactElement | null
  footer?: ReactElement | null
  /** Shown in place of the rows when there are none. */
  empty?: ReactElement | null
  /** Height of a header that lies over the top of the list. */
  topInset?: number
  /** May be an `Animated.event` with the native driver. */
  onScroll?: ScrollViewProps['onScroll']
  onScrollBeginDrag?: ScrollViewProps['onScrollBeginDrag']
  contentContainerStyle?: ScrollViewProps['contentContainerStyle']
  testID?: string
}

/** The one list of the app: it draws only the rows in view. */
export function List<Item>(props: ListProps<Item>) {
  return null
}
