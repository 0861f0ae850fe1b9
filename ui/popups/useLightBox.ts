import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Keyboard, type GestureResponderEvent } from 'react-native'
import { useBack, useScene } from '@/core/router/scene'
import { useDialog } from '@/platform/dialog'
import { nativeDriver } from '@/platform/nativeDriver'
import type { PopupEvents } from './types'

const TOLD_AFTER_MS = 250

/** A finger never stays quite where it was. */
const TAP_REACH = 10

export interface LightBoxOptions extends PopupEvents {
  /** What a screen reader calls the popup. */
  name: string
  /** How long it takes to come and to go, in milliseconds. */
  speed?: number
  /** Open from the first moment, without an entrance. */
  withoutOpacity?: boolean
  /** Closing runs the entrance backwards first. */
  leavesSlowly?: boolean
  /** Called for a touch beside the controls of the popup. */
  backgroundClick?: () => void
  /** Called when the user has changed his mind: by the way back, or by what calls `cancel`. */
  onCancel?: () => void
  /** Called in place of closing the scene. */
  actionsJump?: () => void
  /** Only its opener can close it: the way back does nothing. */
  isLocked?: boolean
}

/**
 * A popup from opening to closing. It closes its own scene and no other,
 * and its opener hears of it once, whatever has closed it.
 */
export function useLightBox({ speed = 250, leavesSlowly, actionsJump, onOpen, onClose, ...box }: LightBoxOptions) {
  const scene = useScene()
  const [opacity] = useState(() => new Animated.Value(box.withoutOpacity ? 1 : 0))
  const hasBegunToClose = useRef(false)
  const [isClosing, setClosing] = useState(false)

  const move = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: speed, useNativeDriver: nativeDriver })

  function beginToClose() {
    if (hasBegunToClose.current) return false
    hasBegunToClose.current = true
    setTimeout(() => onClose?.(), TOLD_AFTER_MS)
    return true
  }

  /** False when the popup is closing already: then something else has been decided. */
  function closeModal(withoutAnimation = false) {
    if (!beginToClose()) return false
    const leave = actionsJump ?? scene.close
    setClosing(true)
    if (leavesSlowly && !withoutAnimation) move(0).start(leave)
    else leave()
    return true
  }

  const open = useEffectEvent(() => {
    Keyboard.dismiss()
    onOpen?.()
    move(1).start()
  })
  const beClosed = useEffectEvent(beginToClose)
  useEffect(() => {
    open()
    return () => void beClosed()
  }, [])

  const cancel = () => closeModal() && box.onCancel?.()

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
    if (!isClosing) box.backgroundClick?.()
  }

  return {
    /** 0 while closed, 1 while open. */
    opacity,
    closeModal,
    cancel,
    /** Props for the view that fills the screen. */
    screen: {
      ...useDialog(box.name, goBack),
      pointerEvents: isClosing ? 'box-only' : 'auto',
      onStartShouldSetResponder: () => true,
      onResponderGrant: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
        touch.current = { pageX, pageY }
      },
      onResponderRelease: endTouch,
    } as const,
  }
}
