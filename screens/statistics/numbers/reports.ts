import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent, amplitudeEvent, EXPIRATION_TYPE } from '@/core/analytics/amplitude'
import type { SceneProps } from '@/core/router'

/** Tells how often it has happened in this session. */
export const countInSession = (event: string, properties = {}) =>
  void amplitudeCountedEvent(event, properties, {}, EXPIRATION_TYPE.SESSION)

type ListReports = Pick<
  SceneProps['statisticViaFilter'],
  | 'onLeave'
  | 'onListsOpen'
  | 'onListsLeave'
  | 'onListEdit'
  | 'onListSave'
  | 'onListLeave'
  | 'onListCancel'
  | 'onListDelete'
>

/** The choice of numbers, and the work on lists that begins there. */
export const listReports: ListReports = {
  onLeave: isChanged => !isChanged && amplitudeEvent(ampEvents.STATISTIC_PHONES_VIA_BACK),
  onListsOpen: () => amplitudeEvent(ampEvents.STATISTIC_PHONES_VIA_LISTS),
  onListsLeave: () => amplitudeEvent(ampEvents.STATISTIC_PHONES_VIA_LISTS_LEAVE),
  onListEdit: name =>
    amplitudeEvent(name ? ampEvents.STATISTIC_PHONES_VIA_LIST_EDIT : ampEvents.STATISTIC_PHONES_VIA_LIST_NEW),
  onListSave: name =>
    amplitudeEvent(name ? ampEvents.STATISTIC_PHONES_VIA_LIST_SAVE : ampEvents.STATISTIC_PHONES_VIA_LIST_NEW_SAVE),
  onListLeave: name => name && amplitudeEvent(ampEvents.STATISTIC_PHONES_VIA_LIST_BACK),
  onListCancel: name =>
    amplitudeEvent(name ? ampEvents.STATISTIC_PHONES_VIA_LIST_CANCEL : ampEvents.STATISTIC_PHONES_VIA_LIST_NEW_CANCEL),
  onListDelete: () => amplitudeEvent(ampEvents.STATISTIC_PHONES_VIA_LIST_DELETE),
}
