import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import { Animated, Keyboard, StyleSheet, useAnimatedValue, View, type ViewProps } from 'react-native'
import { useBack, useScene } from '@/core/router/scene'
import { useDialog } from '@/platform/dialog'
import { nativeDriver } from '@/platform/nativeDriver'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SingleClickContext, useSingleClick } from '../useSingleClick'
import { useScreenSize } from '../useScreenSize'
import type { PopupEvents } from './types'

const TOLD_AFTER_MS = 250

export interface LightBoxHandle {
  /** Closes the popup. False when it is closing already: then something else has been decided. */
  closeModal: (withoutAnimation?: boolean) => boolean
  /** 0 while closed, 1 while open. */
  opacity: Animated.Value
}

export interface LightBoxProps extends PopupEvents {
  ref?: Ref<LightBoxHandle>
  children: ReactNode
  /** What a screen reader calls the popup. */
  name: string
  /** How long it takes to come and to go, in milliseconds. */
  speed?: number
  verticalAlign?: 'flex-start' | 'center' | 'flex-end'
  /** Free space below the body. */
  bottom?: number
  /** The screen is dimmed at once, and nothing moves when the popup closes. */
  withoutOpacity?: boolean
  /** Called for a touch beside the controls of the body. */
  backgroundClick?: () => void
  /** Called in place of closing the scene. */
  actionsJump?: () => void
  /** Only its opener can close it: the way back does nothing. */
  isLocked?: boolean
}

interface Motion {
  /** How the body comes in while the value goes from 0 to 1. */
  enter?: (opacity: Animated.Value) => Animated.WithAnimatedValue<ViewProps['style']>
  /** Closing runs the entrance backwards first. */
  leavesSlowly: boolean
}

/** Dims the screen and lets the body slide up from below. */
export function BasicLightBox({ withoutTopAnimation, ...box }: LightBoxProps & { withoutTopAnimation?: boolean }) {
  const { height } = useScreenSize()
  const slide = (opacity: Animated.Value) => ({ transform: [{ translateY: between(opacity, height, 0) }] })
  return <LightBox {...box} enter={withoutTopAnimation ? undefined : slide} leavesSlowly={!box.withoutOpacity} />
}

/** Dims the screen and lets the body grow in its middle. */
export function AndroidLightBox(box: LightBoxProps) {
  const grow = (opacity: Animated.Value) => ({ opacity, transform: [{ scale: between(opacity, 0.7, 1) }] })
  return <LightBox verticalAlign="center" {...box} enter={box.withoutOpacity ? undefined : grow} leavesSlowly={false} />
}

const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] })

function LightBox({ children, verticalAlign = 'flex-end', enter, ...box }: LightBoxProps & Motion) {
  const styles = useStyles(makeStyles)
  const { headerPadding, bottomInset } = useScreenSize()
  const { opacity, isClosing, closeModal } = useOpening(box)
  const dialog = useDialog(box.name, goBack)
  const clicks = useSingleClick() // a tap on the row that has opened the popup must not hold up its own rows

  function goBack() {
    if (!box.isLocked) closeModal()
    return true
  }
  useBack(goBack)

  return (
    <View
      {...dialog}
      pointerEvents={isClosing ? 'box-only' : 'auto'}
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => !isClosing && box.backgroundClick?.()}
      style={[
        styles.screen,
        { justifyContent: verticalAlign, paddingTop: headerPadding, paddingBottom: box.bottom ?? (bottomInset || 20) },
      ]}
    >
      <Animated.View style={[styles.dim, !box.withoutOpacity && { opacity }]} />
      <Animated.View style={[styles.body, enter?.(opacity)]}>
        <SingleClickContext value={clicks}>{children}</SingleClickContext>
      </Animated.View>
    </View>
  )
}

/** The popup closes its own scene and no other, and its opener hears of it once, whatever has closed it. */
function useOpening({
  ref,
  speed = 250,
  leavesSlowly,
  actionsJump,
  onOpen,
  onClose,
}: Omit<LightBoxProps & Motion, 'children'>) {
  const scene = useScene()
  const opacity = useAnimatedValue(0)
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

  useImperativeHandle(ref, () => ({ closeModal, opacity }))
  return { opacity, isClosing, closeModal }
}

const makeStyles = ({ BasicLightBox: theme }: Theme) =>
  StyleSheet.create({
    screen: { ...StyleSheet.absoluteFill, alignItems: 'center' },
    dim: { ...StyleSheet.absoluteFill, backgroundColor: theme.background },
    body: { flexShrink: 1, maxWidth: '100%' },
  })
