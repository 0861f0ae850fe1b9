import { useCallback, useMemo, useRef, useState, type ReactElement } from 'react'
import { Keyboard, type KeyboardTypeOptions } from 'react-native'
import { contains } from '@/core/utils/collections'
import { isAndroid } from '@/platform/look'
import { Search, type SearchHandle } from '../fields/Search'
import { StyledPadding } from '../pages/Layout'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { List, type ListProps } from './List'
import { NothingFound } from './NothingFound'
import { SectionHeader } from './SectionHeader'

type Row<Item> = { title: string } | { item: Item; isLast: boolean; isBeforeOthers: boolean }

interface SearchListProps<Item> extends Pick<
  ListProps<Item>,
  | 'ref'
  | 'data'
  | 'keyOf'
  | 'rowHeight'
  | 'usualHeight'
  | 'extraData'
  | 'onScroll'
  | 'refreshing'
  | 'onRefresh'
  | 'footer'
  | 'testID'
> {
  placeholder?: string
  keyboardType?: KeyboardTypeOptions
  /** Too few items to search among. */
  withoutSearch?: boolean
  /** The words that are searched … */
  textOf?: (item: Item) => string | undefined
  /** … or another way to tell whether an item is meant. */
  isFound?: (item: Item, search: string) => boolean
  /** Stays in sight whatever is searched: the row that is chosen already. */
  isPinned?: (item: Item) => boolean
  /** Items with the same title stand together under it; it stays in view while they scroll by. A line ends each group. */
  titleOf?: (item: Item) => string | undefined
  /** `isLast`: of its group, so that it needs no line of its own. */
  renderRow: (item: Item, search: string, isLast: boolean) => ReactElement | null
  /** Stands above the search. */
  header?: ReactElement | null
  /** Stands between the search and the rows. */
  hint?: ReactElement | false | null | ((search: string, found: number) => ReactElement | false)
  /** Takes the place of "Not found". */
  empty?: ReactElement
  /** Told of each search, for the reports. */
  onSearch?: (text: string) => void
}

/** A list with a search bar that scrolls with it. The search finds at once: nobody is asked. */
export function SearchList<Item>(props: SearchListProps<Item>) {
  const { data, keyOf, rowHeight, extraData, header, empty = <NothingFound />, renderRow, titleOf, onRefresh } = props
  const { placeholder, keyboardType, withoutSearch, textOf, isFound, isPinned, hint, onSearch, ref, ...list } = props
  const [search, setSearch] = useState('')
  const field = useRef<SearchHandle>(null)
  const fits = useCallback(
    (item: Item) => (isFound ? isFound(item, search) : contains(textOf?.(item), search)),
    [search, textOf, isFound],
  )
  const found = useMemo(
    () => (search ? data.filter(item => isPinned?.(item) || fits(item)) : data),
    [data, search, fits, isPinned],
  )
  const rows = useMemo(() => toRows(found, titleOf), [found, titleOf])
  const hasOnlyPinned = search !== '' && found.every(item => isPinned?.(item) && !fits(item))
  const footer = found.length > 0 && hasOnlyPinned ? empty : list.footer

  function find(text: string) {
    setSearch(text)
    onSearch?.(text)
  }

  function refresh() {
    if (!search) {
      field.current?.clearSearchInput() // typed, but never searched
      Keyboard.dismiss()
    }
    onRefresh?.()
  }

  return (
    <List<Row<Item>>
      {...list}
      ref={ref}
      data={rows}
      subject={search}
      isSticky={titleOf && isTitle}
      keyOf={row => ('title' in row ? `title ${row.title}` : keyOf(row.item))}
      rowHeight={rowHeight && ((row, index) => ('title' in row ? undefined : heightOf(rowHeight, row.item, index)))}
      extraData={[extraData, search]}
      renderRow={row =>
        'title' in row ? (
          <SectionHeader onlyTitle={row.title} disableBottomLine={isAndroid} />
        ) : (
          <>
            {renderRow(row.item, search, row.isLast)}
            {row.isLast && <HorisontalLine large={row.isBeforeOthers || !!footer} />}
          </>
        )
      }
      header={
        <>
          {header}
          {(!withoutSearch || search !== '') && (
            <StyledPadding paddingTop={10}>
              <Search
                ref={field}
                placeholder={placeholder}
                keyboardType={keyboardType}
                onSearch={find}
                cleanSearch={() => setSearch('')}
              />
            </StyledPadding>
          )}
          {typeof hint === 'function' ? hint(search, found.length) : hint}
        </>
      }
      empty={empty}
      footer={footer}
      onRefresh={onRefresh && refresh}
      onScrollBeginDrag={Keyboard.dismiss}
    />
  )
}

const isTitle = <Item,>(row: Row<Item>) => 'title' in row

function toRows<Item>(items: readonly Item[], titleOf?: (item: Item) => string | undefined): Row<Item>[] {
  return items.flatMap((item, index) => {
    const title = titleOf?.(item)
    const previous = items[index - 1]
    const next = items[index + 1]
    const isFirst = !!title && (previous === undefined || titleOf?.(previous) !== title)
    const isLast = !!titleOf && (next === undefined || titleOf(next) !== title)
    const row = { item, isLast, isBeforeOthers: isLast && next !== undefined }
    return isFirst ? [{ title }, row] : [row]
  })
}

const heightOf = <Item,>(rowHeight: ListProps<Item>['rowHeight'], item: Item, index: number) =>
  typeof rowHeight === 'function' ? rowHeight(item, index) : rowHeight
