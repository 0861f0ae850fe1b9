import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Keyboard, type GestureResponderEvent } from 'react-native'
import { useBack, useScene } from '@/core/router/scene'
import { useDialog } from '@/platform/dialog'
import { nativeDriver, wantsLessMotion } from '@/platform/motion'
import type { PopupEvents } from '../rows/choices'

/** A finger never stays quite where it was. */
const TAP_REACH = 10

/** Takes the popup out of sight; null when it goes at once. */
type Exit = Animated.CompositeAnimation | null

export interface LightBoxOptions extends PopupEvents {
  /** What a screen reader calls the popup. */
  name: string
  /** How long it takes to come and to go, in milliseconds. */
  speed?: number
  /** Open from the first moment, without an entrance. */
  withoutOpacity?: boolean
  /** Closing runs the entrance backwards. */
  leavesSlowly?: boolean
  /** The user has closed it without a decision: by the way back, or by what calls `cancel`. */
  onCancel?: () => void
  /** Called for a touch beside the controls of the popup. */
  backgroundClick?: () => void
  /** Only its opener can close it: the way back does nothing. */
  isLocked?: boolean
}

/**
 * A popup from opening to closing. It closes its own scene and no other, and its opener hears of it once, whatever has
 * closed it. As soon as it begins to close it is gone for everybody: only the first decision counts.
 */
export function useLightBox({ speed = 250, leavesSlowly, onOpen, onClose, ...box }: LightBoxOptions) {
  const scene = useScene()
  const [opacity] = useState(() => new Animated.Value(box.withoutOpacity ? 1 : 0))
  const isClosed = useRef(false)

  const move = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: wantsLessMotion() ? 0 : speed, useNativeDriver: nativeDriver })

  /** False when something else has closed the popup before. */
  function closeModal(exit: Exit = leavesSlowly ? move(0) : null) {
    if (isClosed.current) return false
    isClosed.current = true
    if (exit) {
      scene.leave()
      exit.start(scene.close)
    } else scene.close()
    onClose?.()
    return true
  }

  const cancel = (exit?: Exit) => closeModal(exit) && box.onCancel?.()

  /** Does what the user has chosen, unless something else has closed the popup before. */
  function choose(method: () => void, staysOpen = false) {
    if (staysOpen ? !isClosed.current : closeModal()) method()
  }

  const open = useEffectEvent(() => {
    Keyboard.dismiss()
    onOpen?.()
    move(1).start()
  })
  const beClosed = useEffectEvent(() => {
    if (!isClosed.current) onClose?.()
    isClosed.current = true
  })
  useEffect(() => {
    open()
    return () => beClosed()
  }, [])

  function goBack() {
    if (!box.isLocked) cancel()
    return true
  }
  useBack(goBack)

  // Whoever scrolls a long text ends the touch in another place.
  const touch = useRef({ pageX: 0, pageY: 0 })
  function endTouch(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent
    if (Math.hypot(pageX - touch.current.pageX, pageY - touch.current.pageY) > TAP_REACH) return
    event.preventDefault() // a browser would click on what comes to light
    box.backgroundClick?.()
  }

  return {
    /** 0 while closed, 1 while open. */
    opacity,
    closeModal,
    cancel,
    choose,
    /** Props for the view that fills the screen. */
    screen: {
      ...useDialog(box.name, goBack),
      onStartShouldSetResponder: () => true,
      onResponderGrant: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
        touch.current = { pageX, pageY }
      },
      onResponderRelease: endTouch,
    },
  }
}
