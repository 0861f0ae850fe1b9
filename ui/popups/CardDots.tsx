import { useMemo } from 'react'
import type { Animated } from 'react-native'
import { SwiperPagination } from '../SwiperPagination'

/** On each side of the current dot; farther ones can't be seen. */
const NEIGHBOURS = 4

interface CardDotsProps {
  shift: Animated.Value
  pageWidth: number
  /** The card at which the shift is 0, the one in view, and how many there are. */
  first: number
  place: number
  count: number
}

/** The dots around the current card: there may be thousands of cards. */
export function CardDots({ shift, pageWidth, first, place, count }: CardDotsProps) {
  const start = Math.max(0, place - NEIGHBOURS)
  const end = Math.min(count, place + NEIGHBOURS + 1)
  const swiped = useMemo(() => {
    const atFirst = (first - start) * pageWidth
    return shift.interpolate({ inputRange: [-pageWidth, 0], outputRange: [atFirst + pageWidth, atFirst] })
  }, [shift, pageWidth, first, start])

  return <SwiperPagination animatedValue={swiped} count={end - start} snapToInterval={pageWidth} />
}
