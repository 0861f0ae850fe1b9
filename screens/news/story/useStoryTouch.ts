import { useEffect, useRef } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'

/** A touch that lasts so long holds the story. */
const HOLD_MS = 200
/** A touch in the outer quarters turns the slides. */
const ZONE = 0.25

interface StoryTouchOptions {
  width: number
  onHold: (isHeld: boolean) => void
  onTurn: (step: 1 | -1) => void
}

/** Props for the view that takes the touches on a story. */
export function useStoryTouch({ width, onHold, onTurn }: StoryTouchOptions): ViewProps {
  const touch = useRef<{ timer: ReturnType<typeof setTimeout>; step?: 1 | -1; isHeld?: boolean }>(undefined)

  function begin({ nativeEvent: { locationX } }: GestureResponderEvent) {
    const step = locationX <= width * ZONE ? -1 : locationX >= width * (1 - ZONE) ? 1 : undefined
    const hold = () => {
      touch.current = { timer, isHeld: true }
      onHold(true)
    }
    const timer = setTimeout(hold, HOLD_MS)
    touch.current = { timer, step }
  }

  function end(isCancelled?: boolean) {
    const { timer, step, isHeld } = touch.current ?? {}
    clearTimeout(timer)
    touch.current = undefined
    if (isHeld) onHold(false)
    else if (step && !isCancelled) onTurn(step)
  }

  useEffect(() => () => clearTimeout(touch.current?.timer), [])

  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: begin,
    onResponderRelease: () => end(),
    onResponderTerminate: () => end(true),
  }
}
