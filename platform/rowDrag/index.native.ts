import { useEffect, useState } from 'react'
import { PanResponder, type GestureResponderEvent } from 'react-native'
import { HOLD_MS, SLOP } from './gesture'
import type { RowDragEvents, StandStill, UseRowDrag } from './types'

export const standStill: StandStill = { scrollEnabled: false }

export const useRowDrag: UseRowDrag = events => {
  const [gesture] = useState(() => createGesture(events))
  useEffect(() => gesture.change(events))
  return gesture
}

function createGesture(events: RowDragEvents) {
  let hold: ReturnType<typeof setTimeout> | undefined
  let isPicked = false

  function pick({ nativeEvent }: GestureResponderEvent) {
    clearTimeout(hold)
    isPicked = true
    events.onPick(nativeEvent.pageY)
  }

  function letGo() {
    clearTimeout(hold)
    if (!isPicked) return
    isPicked = false
    events.onDrop()
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      if (!isPicked) hold = setTimeout(pick, HOLD_MS, event)
      return false // buttons in the row still take a short tap
    },
    onMoveShouldSetPanResponderCapture(_event, { dx, dy }) {
      if (Math.hypot(dx, dy) > SLOP) clearTimeout(hold)
      return isPicked
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_event, { moveY }) => events.onMove(moveY),
    onPanResponderRelease: letGo,
    onPanResponderTerminate: letGo,
  })

  return {
    area: { ...panHandlers, onTouchEnd: letGo, onTouchCancel: letGo },
    handle: { onTouchStart: pick },
    change: (next: RowDragEvents) => void (events = next),
  }
}
