import { useState, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { TEMPLATES } from '@/core/config/constants'
import { refreshHistoryInterval } from '@/core/filters/periods'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { PressPlace } from '@/platform/pressPlace/types'
import { useFavoriteIds } from './card/favorites'
import { HistoryFilterNew } from './HistoryFilterNew'
import { HistorySearch } from './HistorySearch'
import { HistorySectionList } from './HistorySectionList'
import { PageState } from './PageState'
import { PeriodMenu } from './PeriodMenu'
import { useCallCards } from './useCallCards'
import { useHistoryPage } from './useHistoryPage'
import { useNames } from './useNames'

interface HistoryPageProps {
  page: HistoryPageType
  /** The title of the tab and the way to its other pages. */
  heading: ReactElement
}

/** One of the tab's lists, with its search and its filters. */
export function HistoryPage({ page, heading }: HistoryPageProps) {
  const calls = useHistoryPage(page)
  const { filter, list, reload } = calls
  const names = useNames(page)
  const favoriteIds = useFavoriteIds()
  const { openCard, openMenu } = useCallCards(page, names, calls)
  const [menuPlace, setMenuPlace] = useState<PressPlace>()

  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'History')
    reload()
  }

  return (
    <View style={styles.page}>
      <HistorySectionList
        page={page}
        rows={list.rows}
        names={names}
        favoriteIds={favoriteIds}
        searchQuery={filter.searchQuery}
        header={
          <>
            {heading}
            <HistorySearch page={page} searchQuery={filter.searchQuery} template={list.template} />
            {list.template !== TEMPLATES.LOADING && (
              <HistoryFilterNew page={page} filter={filter} counts={list.counts} onOpenPeriods={setMenuPlace} />
            )}
          </>
        }
        empty={<PageState template={list.template} reload={reload} />}
        refreshing={calls.isRefreshing}
        onRefresh={refresh}
        isComplete={list.isComplete}
        onEndReached={() => void calls.loadMore()}
        onPress={openCard}
        onLongPress={openMenu}
      />
      {menuPlace && (
        <PeriodMenu
          page={page}
          chosen={refreshHistoryInterval(filter.htime)}
          place={menuPlace}
          onClose={() => setMenuPlace(undefined)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
