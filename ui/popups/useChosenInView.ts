import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'

/** Room above the chosen entry, which shows that there are others. */
const ROOM_ABOVE = 120

/** Lets a long list begin at its chosen entry: `scroller` goes to the list, `onLayout` to that entry. */
export function useChosenInView() {
  const scroller = useRef<ScrollView>(null)

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    scroller.current?.scrollTo({ y: layout.y - ROOM_ABOVE, animated: false })

  return { scroller, onLayout }
}
