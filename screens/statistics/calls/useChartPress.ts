import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { lightTick } from '@/platform/haptics'
import { isIos } from '@/platform/look'

/** A finger that rests so long is there to look, not to scroll. */
const HOLD_MS = isIos ? 250 : 330
/** What a resting finger moves at most, sideways and up or down; then, while it looks, before it means another bar. */
const RESTING_X = 4
const RESTING_Y = 1
const LOOKING = 7

interface ChartPressOptions {
  count: number
  /** Of all bars, and of the place in which the finger still means one. */
  width: number
  height: number
  onStart: () => void
  onHold: (isHeld: boolean) => void
  onEnd: () => void
}

interface Touch {
  /** Where the bars begin on the page. */
  left: number
  top: number
  timer: ReturnType<typeof setTimeout>
  /** Where the finger was when it last counted as moved. */
  last?: { x: number; y: number }
}

/** Finds the bar under a finger or a mouse. Held still, it looks at the bars, and follows until it is lifted. */
export function useChartPress({ count, width, height, onStart, onHold, onEnd }: ChartPressOptions) {
  const [slot, setSlot] = useState<number>()
  const [isHeld, setHeld] = useState(false)
  const touch = useRef<Touch>(undefined)

  function select(x: number) {
    const next = Math.floor((x / width) * count)
    if (x <= 0 || x >= width || next === slot) return
    setSlot(next)
    if (isHeld) lightTick()
  }

  function hold() {
    setHeld(true)
    onHold(true)
  }

  function start({ nativeEvent: { pageX, pageY, locationX, locationY } }: GestureResponderEvent) {
    touch.current = { left: pageX - locationX, top: Math.max(0, pageY - locationY), timer: setTimeout(hold, HOLD_MS) }
    lightTick()
    select(locationX)
    onStart()
  }

  function move({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
    const now = touch.current
    if (!now) return
    const [dx, dy] = now.last ? [Math.abs(x - now.last.x), Math.abs(y - now.last.y)] : [0, 0]
    const hasMoved = isHeld ? Math.max(dx, dy) > LOOKING : dx > RESTING_X || dy > RESTING_Y
    if (!isHeld && hasMoved) clearTimeout(now.timer) // it scrolls
    if (isHeld && hasMoved && y > now.top && y < now.top + height) select(x - now.left)
    if (hasMoved || !now.last) now.last = { x, y }
  }

  function end() {
    if (!touch.current) return
    clearTimeout(touch.current.timer)
    touch.current = undefined
    setSlot(undefined)
    setHeld(false)
    if (isHeld) onHold(false)
    onEnd()
  }

  const leave = useEffectEvent(() => {
    clearTimeout(touch.current?.timer)
    if (isHeld) onHold(false)
  })
  useEffect(() => () => leave(), [])

  const handlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => !isHeld,
    onResponderGrant: start,
    onResponderMove: move,
    onResponderRelease: end,
    onResponderTerminate: end, // the list has taken the finger over
  }
  return { slot, setSlot, isHeld, handlers }
}
