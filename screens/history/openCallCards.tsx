import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent, amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { SceneRouter } from '@/core/router'
import { currentTexts } from '@/texts/table'
import { isFavorite } from './card/favorites'
import { HistoryCard } from './card/HistoryCard'
import { findNote } from './card/notes'
import { shareRecord } from './card/shareRecord'
import type { PageFilter } from './pageFilter'
import type { CallInfo } from './types'

/** Answers with the cards of the whole list, longer if there are more calls to be had. */
type LoadMore = () => Promise<readonly CallInfo[]>

interface Options {
  /** Place of the card that is shown first. */
  first?: number
  /** What the calls were chosen by, for the reports. */
  filter?: PageFilter
  loadMore?: LoadMore
  onClose?: () => void
}

/** Opens the cards of calls, to be swiped through, above the player of their recordings. */
export function openCallCards(cards: readonly CallInfo[], { first = 0, filter, loadMore, onClose }: Options) {
  let shown = cards
  const { isInternal, isCallRecordsEnabled } = cards[first] ?? {}

  SceneRouter.open('historyCard', {
    name: currentTexts.HISTORY,
    content: card => <HistoryCard call={card} />,
    propsCards: cards,
    countCard: first,
    isCallRecordsEnabled,
    onShare: shareRecord,
    handleScrollSwiper: loadMore && (async () => (shown = await continueCards(shown, loadMore))),
    onCardShown(index) {
      const card = shown[index]
      if (card) reportCard(card, filter)
    },
    onNextCardMethod: () => reportSwipe(isInternal, 'next'),
    onPrevCardMethod: () => reportSwipe(isInternal, 'prev'),
    cancelMethod() {
      TrackPlayerManager.clear()
      onClose?.()
    },
    actionsJump: () => SceneRouter.jump('history', { showAppReview: Math.random() }),
  })
}

/** Adds older calls only: newer ones that the list has got meanwhile would push the card in view out of its place. */
async function continueCards(shown: readonly CallInfo[], loadMore: LoadMore) {
  const last = shown.at(-1)?.uid
  let known = 0
  for (;;) {
    const cards = await loadMore()
    const place = cards.findIndex(({ uid }) => uid === last)
    if (place >= 0) return [...shown, ...cards.slice(place + 1)]
    if (cards.length <= known) return shown // it is no longer among them
    known = cards.length
  }
}

/** Of the company's calls, and of those between colleagues. */
const swipeEvents = {
  next: [ampEvents.SWIPER_HISTORY_NEXT, ampEvents.SWIPER_HISTORY_INT_NEXT],
  prev: [ampEvents.SWIPER_HISTORY_PREV, ampEvents.SWIPER_HISTORY_INT_PREV],
} as const

function reportSwipe(isInternal = false, direction: 'next' | 'prev') {
  analyticsEvent(isInternal ? `${direction}_int_history_card` : `${direction}_history_card`)
  amplitudeEvent(swipeEvents[direction][isInternal ? 1 : 0])
}

function reportCard(card: CallInfo, filter?: PageFilter) {
  const { isInternal, callType, audio, emotion } = card
  const record = !!audio
  if (isInternal) {
    const report = { call_type: callType === 'noanswer' ? 'missed' : 'successful', record }
    analyticsEvent('screen_InternalHistoryCard', report)
    void amplitudeCountedEvent(ampEvents.HISTORY_INTERNAL_CARD, report)
    return
  }

  const report = {
    card_type: callType === 'noanswer' ? 'out' : callType,
    call_type: filter?.htype === 'noanswer' ? 'out' : filter?.htype,
    record,
    period: filter?.htime.period,
    search: !!filter?.searchQuery,
    emo: emotion,
    note: !!findNote(card),
  }
  analyticsEvent('screen_HistoryCard', report)
  void amplitudeCountedEvent(ampEvents.HISTORY_CARD, report)
  if (!isFavorite(card.uid)) return
  analyticsEvent('favourite_call_open')
  void amplitudeCountedEvent(ampEvents.FAVORITE_CARD_OPEN)
}
