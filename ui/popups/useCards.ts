import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SwiperCardProps } from './swiperCardProps'

/** Further cards are loaded once no more than this many are left. */
const FEW_CARDS = 8

type Props<Card> = Pick<
  SwiperCardProps<Card>,
  'propsCards' | 'countCard' | 'handleScrollSwiper' | 'onCardShown' | 'onNextCardMethod' | 'onPrevCardMethod'
>

/** The cards that are loaded, and which of them the user looks at. */
export function useCards<Card>({ propsCards = [], countCard = 0, handleScrollSwiper, ...events }: Props<Card>) {
  const [cards, setCards] = useState(propsCards)
  const [first] = useState(countCard)
  const [place, setPlace] = useState(first)
  const isLoading = useRef(false)

  async function loadMore() {
    if (!handleScrollSwiper || isLoading.current || place + FEW_CARDS <= cards.length) return
    isLoading.current = true
    const longer = await handleScrollSwiper().catch(() => undefined) // the next swipe asks again
    isLoading.current = false
    if (longer && longer.length > cards.length) startTransition(() => setCards(longer))
  }

  const onShown = useEffectEvent(() => {
    events.onCardShown?.(place)
    void loadMore()
  })
  useEffect(() => onShown(), [place])

  function turn(card: number, step: 1 | -1) {
    startTransition(() => setPlace(first + card)) // the swipe goes on while the next neighbour is being drawn
    if (step > 0) events.onNextCardMethod?.()
    else events.onPrevCardMethod?.()
  }

  return {
    cards,
    first,
    place,
    hasCard: (card: number) => !!cards[first + card],
    onTurn: turn,
    onEnd: () => void loadMore(),
  }
}
