import { useMemo, useRef, useState, type ReactElement } from 'react'
import { Keyboard, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { CallRecord } from '@/core/requests/history'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import { removeSpaces } from '@/core/utils/patterns'
import { formatSearchToPhone } from '@/core/utils/phones'
import { isAndroid } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { Spinner } from '@/ui/icons/Spinner'
import { List } from '@/ui/lists/List'
import { SectionHeader } from '@/ui/lists/SectionHeader'
import type { ListHandle } from '@/ui/lists/useListHandle'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { useScreenSize } from '@/ui/useScreenSize'
import { isCall, isDay } from './callRows'
import { canHaveNote } from './card/notes'
import { HistoryRow, isLowRow, LOW_HEIGHT, type HistoryRowProps } from './HistoryRow'
import { ScrollToStartButton } from './ScrollToStartButton'
import type { ListRow } from './types'
import { useRecordings } from './useCallCards'
import type { Names } from './useNames'

/** From here on a button leads back to the top; its movement covers no more than this. */
const FAR = 500

interface HistorySectionListProps {
  page: HistoryPageType
  rows: readonly ListRow[]
  names: Names
  favoriteIds: ReadonlySet<string>
  searchQuery: string | null
  header: ReactElement
  /** In place of the calls. */
  empty: ReactElement
  refreshing: boolean
  onRefresh: () => void
  /** The last call is here. */
  isComplete: boolean
  /** The next calls couldn't be loaded: the user can try again. */
  hasFailed: boolean
  isLoadingMore: boolean
  onEndReached: () => void
  onPress: HistoryRowProps['onPress']
  onLongPress: HistoryRowProps['onLongPress']
}

/** The calls of a page under the titles of their days. */
export function HistorySectionList(props: HistorySectionListProps) {
  const { page, rows, names, favoriteIds, searchQuery, onPress, onLongPress } = props
  const tzo = useAppSelector(state => state.login.tzo)
  const notes = useAppSelector(state => state.sessionHistory.historyLocalNotes)
  const isCallRecordsEnabled = useRecordings()
  const list = useRef<ListHandle>(null)
  const [isFar, setFar] = useState(false)
  const searchValue = removeSpaces(formatSearchToPhone(searchQuery)) || undefined
  const { width, fontScale } = useScreenSize()
  const drawnFrom = useMemo(
    () => ({ names, favoriteIds, notes, isCallRecordsEnabled, searchValue, width }),
    [names, favoriteIds, notes, isCallRecordsEnabled, searchValue, width],
  )

  const isLow = (call: CallRecord) => !searchValue && fontScale === 1 && isLowRow({ call, page, names }, width)
  const heightOf = (row: ListRow, index: number) =>
    isCall(row) && isLow(row) ? LOW_HEIGHT + (isCall(rows[index - 1]) ? 1 : 0) : undefined

  const hasNote = ({ uid, nt, url, s }: CallRecord) =>
    !!(notes[uid] ?? nt) &&
    canHaveNote({ audio: url, dateFull: s, isInternal: page === HISTORY_TYPE_INTERNAL, isCallRecordsEnabled })

  function renderRow(row: ListRow, index: number) {
    if (isDay(row)) {
      return <SectionHeader sectionTitle={row.day} tzo={tzo} isRightPosition disableBottomLine={isAndroid} />
    }
    if (!isCall(row)) return <DayEnd />
    return (
      <HistoryRow
        call={row}
        page={page}
        names={names}
        tzo={tzo}
        searchValue={searchValue}
        isFavorite={favoriteIds.has(row.uid)}
        hasNote={hasNote(row)}
        isLow={isLow(row)}
        isFirstOfDay={!isCall(rows[index - 1])}
        onPress={onPress}
        onLongPress={onLongPress}
      />
    )
  }

  function followScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    setFar(contentOffset.y >= FAR)
  }

  function scrollToStart() {
    amplitudeEvent(page === HISTORY_TYPE_INTERNAL ? ampEvents.HISTORY_BUTTON_UP_INTERNAL : ampEvents.HISTORY_BUTTON_UP)
    const near = rows[ROWS_NEAR_START]
    if (near) list.current?.scrollToKey(keyOf(near), false)
    list.current?.scrollToTop()
  }

  return (
    <View style={fill}>
      <List
        ref={list}
        testID="calls"
        data={rows}
        keyOf={keyOf}
        renderRow={renderRow}
        rowHeight={heightOf}
        isSticky={isDay}
        extraData={drawnFrom}
        header={props.header}
        empty={props.empty}
        footer={rows.length > 0 ? <Footer {...props} /> : null}
        refreshing={props.refreshing}
        onRefresh={props.onRefresh}
        onEndReached={props.onEndReached}
        onScroll={followScroll}
        onScrollBeginDrag={Keyboard.dismiss}
      />
      {isFar && <ScrollToStartButton onPress={scrollToStart} />}
    </View>
  )
}

/** About as far down as the way that is shown. */
const ROWS_NEAR_START = 7

const keyOf = (row: ListRow) => (isCall(row) ? row.uid : isDay(row) ? row.day : `end of ${row.endOf}`)

function DayEnd() {
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.dayEnd}>
      <HorisontalLine large />
    </View>
  )
}

type FooterProps = Pick<HistorySectionListProps, 'isComplete' | 'hasFailed' | 'isLoadingMore' | 'onEndReached'>

function Footer({ isComplete, hasFailed, isLoadingMore, onEndReached }: FooterProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { LoadingIndicator } = useTheme()
  if (hasFailed) {
    return (
      <View style={styles.tryAgain}>
        <WhiteButton text={texts.NO_NETWORK_BTN} testID="load_more" onPress={onEndReached} />
      </View>
    )
  }
  return (
    <View style={[styles.foot, !isComplete && styles.waiting]}>
      {isComplete && <DayEnd />}
      {isLoadingMore && <Spinner color={LoadingIndicator.color} />}
    </View>
  )
}

const fill = { flex: 1 } as const

const makeStyles = ({ constants, ScrollToStartButton }: Theme) =>
  StyleSheet.create({
    dayEnd: { paddingHorizontal: isAndroid ? 0 : constants.containerPadding },
    foot: { height: 3 * constants.contentPadding },
    waiting: { justifyContent: 'center' },
    // The way back to the top lies beside it.
    tryAgain: { paddingVertical: 20, paddingHorizontal: ScrollToStartButton.size + 1.5 * constants.containerPadding },
  })
