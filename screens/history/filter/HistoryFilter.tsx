/*
 * Edits a draft of the page's call filter and hands it to changePageFilter only on apply. The
 * draft starts from the page's present filter, and the controls merge their part into it through
 * change; reset replaces the draft as well, so leaving without applying keeps the page as it was.
 * The internal page gets its own call types and a department row, while other pages get the number
 * row and the switches.
 */
import { useEffect, useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { HISTORY_TYPE_ALL, type HistoryCallType } from '@/core/filters/historyFilters'
import { useScene } from '@/core/router/scene'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import { INITIAL_STATE, type HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from '@/ui/icons/icons'
import { FilterPage } from '@/ui/pages/FilterPage'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { changePageFilter, usePageFilter, type PageFilter } from '../pageFilter'
import { reportApplied, reportFavorites, reportOpened } from './filterReports'
import { DepartmentRow, NumbersRow } from './ViaRow'

/** The part of a page's filter that is chosen here. */
export type CallFilter = Pick<PageFilter, 'htype' | 'via' | 'emotion' | 'onlyFavorite'>

/**
 * The title is a text key, since the tables below are built when the module loads; the words are
 * looked up during rendering.
 */
interface CallType {
  type: HistoryCallType
  title: TextKey
  icon?: Icon
}

const callTypes: CallType[] = [
  { type: 'all', title: 'HISTORY_FILTER_ALL' },
  { type: 'in', title: 'HISTORY_FILTER_INCOMING', icon: { name: 'call_type_incoming', color: 'INCOMING' } },
  { type: 'missed', title: 'HISTORY_FILTER_MISSED', icon: { name: 'call_type_missed', color: 'MISSED' } },
  { type: 'out', title: 'HISTORY_FILTER_OUTGOING', icon: { name: 'call_type_outgoing', color: 'OUTGOING' } },
]

const internalCallTypes: CallType[] = [
  { type: 'all', title: 'HISTORY_FILTER_ALL', icon: { name: 'small_call_success' } },
  { type: 'inner', title: 'HISTORY_INTERNAL_SUCCESS_CALLS', icon: { name: 'small_call_success', color: 'INCOMING' } },
  { type: 'noanswer', title: 'HISTORY_INTERNAL_MISSED_CALLS', icon: { name: 'small_call_missed', color: 'MISSED' } },
]

/**
 * The draft after a reset. It has no period, so resetting and applying leaves the page's days
 * alone.
 */
const noFilter: CallFilter = { htype: HISTORY_TYPE_ALL, via: INITIAL_STATE.via, emotion: false, onlyFavorite: false }

/** Chooses which calls a page shows, but for their period. */
export function HistoryFilter({ page }: { page: HistoryPageType }) {
  const texts = useTexts()
  const { Bookmark } = useTheme()
  const scene = useScene()
  // Undefined while srv is missing, which hides the emotion switch just as a list without
  // 'emotion' does.
  const hasEmotions = useAppSelector(state => state.login.srv?.includes('emotion'))
  // The hook runs on each render, but only its first result seeds the draft, so later changes of
  // the page's filter do not overwrite unsaved choices.
  const [filter, setFilter] = useState<CallFilter>(usePageFilter(page))
  const { htype, via, emotion, onlyFavorite } = filter
  const isInternal = page === HISTORY_TYPE_INTERNAL
  // A saved list or a department is recognized by its name, single numbers by their count: { name:
  // null, numbers: [] } is not set, { name: null, numbers: ['1'] } is.
  const isSet = htype !== HISTORY_TYPE_ALL || !!via.name || !!via.numbers?.length || emotion || onlyFavorite

  // Merges into the latest state rather than the rendered one, so two changes in quick succession
  // are both kept.
  const change = (next: Partial<CallFilter>) => setFilter(now => ({ ...now, ...next }))

  useEffect(() => reportOpened(page), [page])

  function reset() {
    analyticsEvent('f2_history_filters_reset')
    setFilter(noFilter)
  }

  // The four fields are named one by one because the draft may also carry the period it was seeded
  // with, which must not be written back from here.
  function apply() {
    reportApplied(page, filter)
    changePageFilter(page, { htype, via, emotion, onlyFavorite })
    scene.close()
  }

  // Reported when the switch is flipped, whether or not the filter is applied afterwards.
  function showFavorites(isOn: boolean) {
    reportFavorites(isOn)
    change({ onlyFavorite: isOn })
  }

  const types = isInternal ? internalCallTypes : callTypes
  return (
    <FilterPage
      types={types.map(({ title, ...type }) => ({ ...type, title: texts[title] }))}
      chosen={htype}
      onChoose={type => change({ htype: type })}
      isSet={isSet}
      onReset={reset}
      onApply={apply}
      cancelLog={() => analyticsEvent('f2_history_filters_cancel')}
    >
      {isInternal ? (
        <DepartmentRow via={via} setVia={next => change({ via: next })} />
      ) : (
        <>
          <NumbersRow via={via} setVia={next => change({ via: next })} />
          {hasEmotions && (
            <>
              <SwitchPane
                title={texts.ONLY_EMOTION}
                leftIcon={{ name: 'emotional', color: 'ADDITIONAL_EMOTIONAL' }}
                value={emotion}
                testID="only_emotion"
                onValueChange={isOn => change({ emotion: isOn })}
              />
              <HorisontalLine leftRightMargin />
            </>
          )}
          <SwitchPane
            title={texts.ONLY_FAVORITE}
            leftIcon={{ name: 'bookmark_selected', color: Bookmark.colorOn }}
            value={onlyFavorite}
            testID="only_favorite"
            onValueChange={showFavorites}
          />
          <HorisontalLine leftRightMargin />
        </>
      )}
    </FilterPage>
  )
}
