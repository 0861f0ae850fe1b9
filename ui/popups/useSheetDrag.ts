import { useEffect, useState } from 'react'
import { Animated, Easing, PanResponder, type PanResponderGestureState } from 'react-native'
import { nativeDriver } from '@/platform/motion'

/** Points that a finger moves before it drags instead of pressing. */
const SLOP = 6
/** A flick counts as if the finger had gone on for so long, in milliseconds. */
const FLICK_MS = 250
/** A finger that hasn't moved for so long rests: what speed it had before doesn't count. */
const REST_MS = 80
/** Where there is no further card, the last one follows with this share of the finger's way. */
const RESISTANCE = 0.3
/** Points a millisecond at which the sheet leaves, unless the finger has been faster. */
const LEAVING_SPEED = 2.5

type Step = 1 | -1

interface SheetDragOptions {
  pageWidth: number
  /** Where the sheet is out of sight. A drag over a quarter of the way closes it. */
  farthestPull: number
  /** Cards are counted from the one that was shown first. */
  hasCard: (card: number) => boolean
  onTurn: (card: number, step: Step) => void
  /** The user wants to go on after the last card. */
  onEnd: () => void
  /** A sheet that is dragged away goes on from where the finger leaves it. */
  onClose: (exit?: Animated.CompositeAnimation) => void
}

/** Stays the same for as long as the sheet is open. */
export type SheetDrag = ReturnType<typeof createDrag>

/**
 * The sheet keeps to the finger: down to close it, sideways to the next card.
 * Nothing is drawn anew meanwhile: two animated values move what is there.
 */
export function useSheetDrag(options: SheetDragOptions) {
  const [drag] = useState(() => createDrag(options))
  useEffect(() => drag.change(options))
  return drag
}

function createDrag(options: SheetDragOptions) {
  const shift = new Animated.Value(0)
  const pull = new Animated.Value(0)
  /** The card in view. */
  let shown = 0
  /** How far down the cards are scrolled that don't fit into their place. */
  const scrolled = new Map<number, number>()
  let axis: 'x' | 'y' | undefined
  let isDragged = false
  let couldPull = false
  let movedAt = 0

  function comeToRest(value: Animated.Value, toValue: number, speed = 0) {
    const spring = { stiffness: 400, damping: 40, mass: 1, overshootClamping: true, restDisplacementThreshold: 0.5 }
    Animated.spring(value, { ...spring, toValue, velocity: speed * 1000, useNativeDriver: nativeDriver }).start()
  }

  function leave(from: number, speed: number) {
    const toValue = options.farthestPull
    const duration = (toValue - from) / Math.max(speed, LEAVING_SPEED)
    const animation = { toValue, duration, easing: Easing.linear, useNativeDriver: nativeDriver }
    options.onClose(Animated.timing(pull, animation))
  }

  /** Goes to the next card or to the one before; without one the current card comes back to its place. */
  function turn(step: Step | 0, speed?: number) {
    const isTurned = step !== 0 && options.hasCard(shown + step)
    if (isTurned) shown += step
    comeToRest(shift, -shown * options.pageWidth, speed)
    if (isTurned) options.onTurn(shown, step)
    else if (step > 0) options.onEnd()
  }

  function findAxis({ dx, dy }: PanResponderGestureState) {
    if (Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy)) return 'x'
    return dy > SLOP && couldPull ? 'y' : undefined
  }

  function letGo() {
    isDragged = false
    shift.flattenOffset()
    pull.flattenOffset()
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      axis = undefined
      couldPull = !scrolled.get(shown) // otherwise dragging down scrolls the card back
      return false
    },
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: (_event, gesture) => (axis = findAxis(gesture)) !== undefined,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant() {
      isDragged = true
      for (const value of [shift, pull]) {
        value.stopAnimation()
        value.extractOffset() // a card that is caught on its way goes on from there
      }
    },
    onPanResponderMove({ nativeEvent }, gesture) {
      const { dx, dy } = gesture
      movedAt = nativeEvent.timestamp
      axis ??= findAxis(gesture)
      if (axis === 'y') pull.setValue(dy)
      if (axis === 'x') shift.setValue(options.hasCard(shown + (dx < 0 ? 1 : -1)) ? dx : dx * RESISTANCE)
    },
    onPanResponderRelease({ nativeEvent }, { dx, dy, ...speed }) {
      letGo()
      const { vx, vy } = nativeEvent.timestamp - movedAt < REST_MS ? speed : { vx: 0, vy: 0 }
      const way = dx + vx * FLICK_MS
      const isTurned = axis === 'x' && Math.abs(way) > options.pageWidth / 2
      turn(isTurned ? (way < 0 ? 1 : -1) : 0, axis === 'x' ? vx : 0)
      if (axis === 'y' && dy + vy * FLICK_MS > options.farthestPull / 4) return leave(dy, vy)
      comeToRest(pull, 0, axis === 'y' ? vy : 0)
      if (Math.abs(dx) + Math.abs(dy) < SLOP) options.onClose() // a tap beside the card
    },
    onPanResponderTerminate() {
      letGo()
      turn(0)
      comeToRest(pull, 0)
    },
  })

  return {
    /** How far the cards are moved sideways, and the sheet down. */
    shift,
    pull,
    panHandlers,
    turn,
    isDragged: () => isDragged,
    noteScroll: (card: number, offset: number) => void scrolled.set(card, Math.max(0, offset)),
    /** A touch begins at the handle, which pulls the sheet even while the card is scrolled. */
    takeHandle() {
      couldPull = true
      return false // a drag begins when the finger moves
    },
    close: () => options.onClose(),
    change(next: SheetDragOptions) {
      if (next.pageWidth !== options.pageWidth) shift.setValue(-shown * next.pageWidth) // the window has another size
      options = next
    },
  }
}
