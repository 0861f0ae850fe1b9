/*
 * Translates what happens in the filter into analytics events, so the screens do not need the
 * event names. The list callbacks are handed to the number screens as a bundle, while the filter
 * itself calls the report functions when it opens, when favorites are switched and when it is
 * applied. They only send events and return nothing the filter relies on.
 */
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { CallFilter } from './HistoryFilter'
import type { ListReports } from './numberLists'

/** The work on lists that begins at the filter of the history. */
export const listReports: ListReports = {
  onListsOpen: () => amplitudeEvent(ampEvents.HISTORY_FILTER_NUMBERS_EDIT_OPEN),
  onListsLeave: () => amplitudeEvent(ampEvents.HISTORY_FILTER_NUMBERS_EDIT_BACK),
  // In these callbacks a name stands for an existing list and a missing one for a list being
  // created.
  onListEdit: name =>
    amplitudeEvent(name ? ampEvents.HISTORY_FILTER_NUMBERS_EDIT_CHOOSE_LIST : ampEvents.HISTORY_FILTER_NUMBERS_CREATE),
  onListSave: name =>
    amplitudeEvent(
      name ? ampEvents.HISTORY_FILTER_NUMBERS_EDIT_SUBMIT : ampEvents.HISTORY_FILTER_NUMBERS_CREATE_SUBMIT,
    ),
  onListCancel: name =>
    amplitudeEvent(
      name ? ampEvents.HISTORY_FILTER_NUMBERS_EDIT_CANCEL : ampEvents.HISTORY_FILTER_NUMBERS_CREATE_CANCEL,
    ),
  // Leaving a new list has no name and sends nothing.
  onListLeave: name => name && amplitudeEvent(ampEvents.HISTORY_FILTER_NUMBERS_EDIT_LIST_BACK),
  onListDelete: () => amplitudeEvent(ampEvents.HISTORY_FILTER_NUMBERS_EDIT_DELETE),
}

/**
 * Called from an effect of the filter, so it runs on opening and again if the page changes.
 */
export function reportOpened(page: HistoryPageType) {
  logContentView('Filters')
  analyticsEvent('screen_InternalHistoryFilter')
  amplitudeEvent(page === HISTORY_TYPE_INTERNAL ? ampEvents.HISTORY_INTERNAL_FILTER : ampEvents.HISTORY_FILTER)
}

export function reportFavorites(isOn: boolean) {
  analyticsEvent(isOn ? 'favourite_on' : 'favourite_off')
  amplitudeEvent(isOn ? ampEvents.FAVORITE_ON : ampEvents.FAVORITE_OFF)
}

/**
 * Types not listed here are reported as 'all'.
 */
const internalTypes: Partial<Record<CallFilter['htype'], string>> = { inner: 'successful', noanswer: 'missed' }

/**
 * Internal calls have a report of their own and return early. Favorites are in neither report, as
 * reportFavorites sends them when they are switched.
 */
export function reportApplied(page: HistoryPageType, { htype, via, emotion }: CallFilter) {
  if (page === HISTORY_TYPE_INTERNAL) {
    // Everybody has an empty id or none, and both give 'no'.
    const report = { call_type: internalTypes[htype] ?? 'all', group: via.id ? 'yes' : 'no' }
    analyticsEvent('int_history_filters_apply', report)
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_FILTER_SUBMIT, report)
    return
  }
  // A saved list counts as 0 whatever it contains, so its size is not mixed up with numbers ticked
  // one by one.
  const count = via.name ? 0 : (via.numbers?.length ?? 0)
  // A list of 4 numbers gives 'list' with 0, three single numbers give 'nums' with 3, one gives
  // '1num' with 1, and no choice gives 'none' with 0.
  const kind = via.name ? 'list' : count > 1 ? 'nums' : count ? '1num' : 'none'
  analyticsEvent('f2_history_filters_apply')
  analyticsEvent('f2_history_filters_type', { call_type: htype })
  analyticsEvent('f2_history_filters_emo', { emo: emotion })
  analyticsEvent('f2_history_filters_num', { num_type: kind, num: count })
  // Here num_type carries the count itself if there is one: 3 for three numbers, but 'list' or
  // 'none' when the count is 0.
  amplitudeEvent(ampEvents.HISTORY_FILTER_SUBMIT, { call_type: htype, num_type: count || kind, emo: emotion })
}
