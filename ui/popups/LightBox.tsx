import { useImperativeHandle, type ComponentProps, type ReactNode, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { wholeWindow } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SingleClickContext, useSingleClick } from '../buttons/useSingleClick'
import { useScreenSize } from '../useScreenSize'
import { useLightBox, type LightBoxOptions } from './useLightBox'

export type LightBoxHandle = Pick<ReturnType<typeof useLightBox>, 'closeModal' | 'cancel' | 'choose'>

interface LightBoxProps extends Omit<LightBoxOptions, 'leavesSlowly'> {
  ref?: Ref<LightBoxHandle>
  children: ReactNode
  /** Free space below the body. */
  bottom?: number
  /** The body has a use for touches of its own: none on it counts as one beside it. */
  keepsTouches?: boolean
}

/** Dims the screen and lets the body slide up from below. */
export function BasicLightBox(box: LightBoxProps) {
  const { height } = useScreenSize()
  const slide: Entrance = opacity => ({ transform: [{ translateY: between(opacity, height, 0) }] })
  return <LightBox {...box} place="flex-end" enter={slide} leavesSlowly />
}

/** Dims the screen and lets the body grow in its middle. */
export function AndroidLightBox(box: LightBoxProps) {
  const grow: Entrance = opacity => ({ opacity, transform: [{ scale: between(opacity, 0.7, 1) }] })
  return <LightBox {...box} place="center" enter={grow} />
}

/** How the body looks while the value goes from 0 to 1. */
type Entrance = (opacity: Animated.Value) => ComponentProps<typeof Animated.View>['style']

const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] })

interface EnteringProps extends LightBoxProps, LightBoxOptions {
  place: 'center' | 'flex-end'
  enter: Entrance
}

function LightBox({ ref, children, place, bottom, keepsTouches, enter, ...options }: EnteringProps) {
  const styles = useStyles(makeStyles)
  const { headerPadding, bottomInset } = useScreenSize()
  const { opacity, screen, ...handle } = useLightBox(options)
  const clicks = useSingleClick() // a tap on the row that has opened the popup must not hold up its own rows

  useImperativeHandle(ref, () => handle)

  const room = { paddingTop: headerPadding + 20, paddingBottom: bottom ?? (bottomInset || 20) }
  return (
    <View {...screen} style={[screen.style, styles.screen, room, { justifyContent: place }]}>
      <Animated.View style={[styles.dim, { opacity }]} />
      <Animated.View onStartShouldSetResponder={() => !!keepsTouches} style={[styles.body, enter(opacity)]}>
        <SingleClickContext value={clicks}>{children}</SingleClickContext>
      </Animated.View>
    </View>
  )
}

const makeStyles = ({ BasicLightBox: theme }: Theme) =>
  StyleSheet.create({
    screen: { ...StyleSheet.absoluteFill, alignItems: 'center' },
    dim: { ...wholeWindow, backgroundColor: theme.background },
    body: { flexShrink: 1, maxWidth: '100%' },
  })
