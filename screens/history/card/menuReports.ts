import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { isIos } from '@/platform/look'
import type { CallInfo } from '../types'

/** Where the menu of a call was opened: on its card, or on its row in the list. */
export type MenuPlace = 'card' | 'row'

export type MenuAction = 'save' | 'share' | 'blackList' | 'client' | 'employee' | 'call' | 'copy'

/** Names of the usage event, if there is one, and of the product event. */
type Events = Record<MenuPlace, [usage: string | undefined, product: string]>

const clientOrEmployee: Events = {
  card: ['menu_int_history_staff', ampEvents.HISTORY_CARD_INT_MENU_STAFF],
  row: ['menu_int_history_staff', ampEvents.HISTORY_CARD_INT_MENU_STAFF_LONG_TAB],
}

const internalEvents: Partial<Record<MenuAction, Events>> = {
  save: {
    card: ['menu_int_history_share', ampEvents.HISTORY_CARD_INT_MENU_SHARE],
    row: [undefined, ampEvents.HISTORY_CARD_INT_MENU_DOWNLOAD_ANDROID],
  },
  share: {
    card: ['menu_int_history_share', ampEvents.HISTORY_CARD_INT_MENU_SHARE],
    row: [undefined, ampEvents[`HISTORY_CARD_INT_MENU_SHARE_LONG_TAP_${isIos ? 'IOS' : 'ANDROID'}`]],
  },
  client: clientOrEmployee,
  employee: clientOrEmployee,
}

const companyEvents: Record<MenuAction, Events> = {
  save: {
    card: ['card_menu_share', ampEvents.HISTORY_CARD_MENU_SHARE],
    row: [undefined, ampEvents.HISTORY_CARD_MENU_DOWNLOAD_ANDROID],
  },
  share: {
    card: ['card_menu_share', ampEvents.HISTORY_CARD_MENU_SHARE],
    row: [undefined, ampEvents[`HISTORY_CARD_MENU_SHARE_LONG_TAP_${isIos ? 'IOS' : 'ANDROID'}`]],
  },
  blackList: {
    card: [undefined, ampEvents.HISTORY_CARD_ADD_BLACK_LIST],
    row: [undefined, ampEvents.HISTORY_CARD_ADD_BLACK_LIST_LONG_TAB],
  },
  client: {
    card: ['card_menu_telnum', ampEvents.HISTORY_CARD_MENU_CLIENT],
    row: ['card_menu_telnum', ampEvents.HISTORY_CARD_MENU_CLIENT_LONG_TAB],
  },
  employee: {
    card: ['card_menu_telnum', ampEvents.HISTORY_CARD_MENU_STAFF],
    row: ['card_menu_telnum', ampEvents.HISTORY_CARD_MENU_STAFF_LONG_TAB],
  },
  call: {
    card: ['call_number', ampEvents.HISTORY_CARD_CALL_NUMBER],
    row: ['call_number', ampEvents.HISTORY_CARD_CALL_NUMBER_LONG_TAB],
  },
  copy: {
    card: ['copy_number', ampEvents.HISTORY_CARD_COPY_NUMBER],
    row: [undefined, ampEvents.HISTORY_CARD_COPY_NUMBER_LONG_TAB],
  },
}

export function reportAction(action: MenuAction, { isInternal }: CallInfo, place: MenuPlace) {
  const { [place]: names } = (isInternal && internalEvents[action]) || companyEvents[action]
  const [usage, product] = names
  analyticsEvent(usage)
  amplitudeEvent(product)
}
