import type { CallRecord } from '@/core/requests/history'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { Icon } from '@/ui/icons/icons'
import type { RecordedCall } from '@/ui/popups/swiperCardProps'

/** Begins a day in the list: "2026-12-17" by the domain's clock. */
export interface DayTitle {
  day: string
}

/** Stands between the last call of a day and the title of the next. */
export interface DayEnd {
  endOf: string
}

/** The list keeps calls as the exchange sent them, newest first, and the bounds of their days between them. */
export type ListRow = DayTitle | DayEnd | CallRecord

/** What a call's card, menu and player are drawn from. */
export interface CallInfo extends RecordedCall {
  /** The page that the call is looked at from. */
  page: HistoryPageType
  uid: string
  /** The call as the exchange sent it. Its `s` is the start that notes are kept by. */
  rawData: CallRecord
  callTypeIcon?: Icon
  /** The client, as it is shown and as it is searched; between colleagues the caller. */
  client: { tnPrint: string; tnFilter: string }
  /** The caller hides the number: nobody to call back, to block or to search for. */
  isAnonymous: boolean
  /** The client's name in the phone book. */
  contactName?: string
  /** The company's side, with the outside number of a call that was passed on; between colleagues the one called. */
  user: { name: string; dest?: string }
  /** The company number that the call went through, and the number's name. */
  via?: string
  viaName?: string
  emotion: boolean
  grade?: number
  calltrack?: string | number
  /** As the exchange sent it: one that was written since stands in the state's `historyLocalNotes`. */
  note?: string
}
