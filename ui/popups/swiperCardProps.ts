import type { ReactElement } from 'react'
import type { CallRecord } from '@/core/requests/history'
import type { DateValue } from '@/core/utils/dates'

/**
 * What the card sheet is opened with. `Card` is whatever the opener's own card is drawn from.
 * The sheet draws what all cards have: background, round corners, the handle at the top, and scrolling for high ones.
 */
export interface SwiperCardProps<Card = never> {
  /** What a screen reader calls the sheet. */
  name: string
  /** The only card, or what draws one of `propsCards`. */
  content: ReactElement | ((card: Card) => ReactElement)
  /** The cards to page through. */
  propsCards?: readonly Card[]
  /** Place of the card that is shown first. */
  countCard?: number
  /** Loads further cards. Answers with the whole, longer list, or with nothing when there are no more. */
  handleScrollSwiper?: () => Promise<readonly Card[] | null | undefined>
  onOpen?: () => void
  /** Called once, whatever has closed the sheet. */
  onClose?: () => void
  /** Told the place of the first card, then of each one that the user comes to. */
  onCardShown?: (index: number) => void
  onNextCardMethod?: () => void
  onPrevCardMethod?: () => void
  /** Called when the user closes the sheet, whichever way. */
  cancelMethod?: () => void
  /** Leads on from there: called after `cancelMethod`, while the sheet is still seen leaving. */
  actionsJump?: () => void
}

/** The sheet of calls: below the cards lies the player of the card's recording. */
export interface CallCardsProps<Call extends RecordedCall = RecordedCall> extends SwiperCardProps<Call> {
  propsCards: readonly Call[]
  /** The company has calls recorded. */
  isCallRecordsEnabled?: boolean
  /** Saves or shares the recording; without it the player has no button for that. */
  onShare?: (call: Call) => void
}

/** What the player reads of a call. All lengths are in seconds. */
export interface RecordedCall {
  id: CallRecord['id']
  callType: CallRecord['t']
  o?: CallRecord['o']
  /** As the card shows it. */
  date: string
  dateFull: DateValue
  duration?: number
  waiting?: number
  recordDuration?: number | null
  /** Address of the recording. */
  audio?: string
  isInternal?: boolean
  isCallRecordsEnabled?: boolean
  /** For how many days recordings are kept. */
  recExp?: number
}
