import { useEffect, useEffectEvent, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { TEMPLATES, type Template } from '@/core/config/constants'
import { refreshHistoryInterval } from '@/core/filters/periods'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useFavoriteIds } from './card/favorites'
import { HistoryFilterNew } from './HistoryFilterNew'
import { HistorySearch } from './HistorySearch'
import { HistorySectionList } from './HistorySectionList'
import { NoHistory, PageState } from './PageState'
import { useCallCards } from './useCallCards'
import { useHistoryPage } from './useHistoryPage'
import { useNames } from './useNames'

interface HistoryPageProps {
  page: HistoryPageType
  /** The title of the tab and the way to its other pages. */
  heading: ReactElement
  /** When the user came to the tab. */
  entered?: number
  /** Told what the page shows. */
  onTemplate: (page: HistoryPageType, template: Template) => void
  /** None of the pages has ever had a call. */
  isTabEmpty: boolean
  /** This page hasn't, and the others are still looking. */
  isUndecided: boolean
}

/** One of the tab's lists, with its search and its filters. */
export function HistoryPage({ page, heading, entered, onTemplate, isTabEmpty, isUndecided }: HistoryPageProps) {
  const calls = useHistoryPage(page)
  const { filter, list, reload } = calls
  const names = useNames(page)
  const favoriteIds = useFavoriteIds()
  const { openCard, openMenu } = useCallCards(page, names, calls)
  const htime = list.htime ?? refreshHistoryInterval(filter.htime)

  const template = isUndecided ? TEMPLATES.LOADING : list.template
  useEffect(() => onTemplate(page, list.template), [page, list.template, onTemplate])

  // Whoever comes back wants to see whether there is something now.
  const lookAgain = useEffectEvent(() => list.rows.length === 0 && list.template !== TEMPLATES.LOADING && reload())
  useEffect(() => void lookAgain(), [entered])

  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'History')
    calls.refresh()
  }

  if (isTabEmpty) return <NoHistory onRefresh={refresh} />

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
            <HistorySearch page={page} searchQuery={filter.searchQuery} template={template} />
            {template !== TEMPLATES.LOADING && (
              <HistoryFilterNew page={page} filter={filter} htime={htime} counts={list.counts} />
            )}
          </>
        }
        empty={<PageState template={template} failure={list.failure} reload={reload} />}
        refreshing={calls.isRefreshing}
        onRefresh={refresh}
        isComplete={list.isComplete}
        hasFailed={calls.hasFailed}
        isLoadingMore={calls.isLoadingMore}
        onEndReached={() => void calls.loadMore()}
        onPress={openCard}
        onLongPress={openMenu}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
