import { useImperativeHandle, type ComponentProps, type ReactNode, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'
import { SingleClickContext, useSingleClick } from '../useSingleClick'
import { useLightBox, type LightBoxOptions } from './useLightBox'

export type LightBoxHandle = Pick<ReturnType<typeof useLightBox>, 'closeModal' | 'opacity'>

export interface LightBoxProps extends Omit<LightBoxOptions, 'leavesSlowly'> {
  ref?: Ref<LightBoxHandle>
  children: ReactNode
  verticalAlign?: 'flex-start' | 'center' | 'flex-end'
  /** Free space below the body. */
  bottom?: number
  /** The screen is dimmed at once, and nothing moves when the popup closes. */
  withoutOpacity?: boolean
}

/** Dims the screen and lets the body slide up from below. */
export function BasicLightBox({ withoutTopAnimation, ...box }: LightBoxProps & { withoutTopAnimation?: boolean }) {
  const { height } = useScreenSize()
  const slide: Entrance = opacity => ({ transform: [{ translateY: between(opacity, height, 0) }] })
  return <LightBox {...box} enter={withoutTopAnimation ? undefined : slide} leavesSlowly={!box.withoutOpacity} />
}

/** Dims the screen and lets the body grow in its middle. */
export function AndroidLightBox(box: LightBoxProps) {
  const grow: Entrance = opacity => ({ opacity, transform: [{ scale: between(opacity, 0.7, 1) }] })
  return <LightBox verticalAlign="center" {...box} enter={box.withoutOpacity ? undefined : grow} leavesSlowly={false} />
}

/** How the body looks while the value goes from 0 to 1. */
type Entrance = (opacity: Animated.Value) => ComponentProps<typeof Animated.View>['style']

const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] })

interface EnteringProps extends LightBoxProps {
  enter?: Entrance
  leavesSlowly: boolean
}

function LightBox({ ref, children, verticalAlign = 'flex-end', bottom, enter, ...options }: EnteringProps) {
  const styles = useStyles(makeStyles)
  const { headerPadding, bottomInset } = useScreenSize()
  const { opacity, closeModal, screen } = useLightBox(options)
  const clicks = useSingleClick() // a tap on the row that has opened the popup must not hold up its own rows

  useImperativeHandle(ref, () => ({ closeModal, opacity }))

  const place = {
    justifyContent: verticalAlign,
    paddingTop: headerPadding + 20,
    paddingBottom: bottom ?? (bottomInset || 20),
  }
  return (
    <View {...screen} style={[screen.style, styles.screen, place]}>
      <Animated.View style={[styles.dim, !options.withoutOpacity && { opacity }]} />
      <Animated.View style={[styles.body, enter?.(opacity)]}>
        <SingleClickContext value={clicks}>{children}</SingleClickContext>
      </Animated.View>
    </View>
  )
}

const makeStyles = ({ BasicLightBox: theme }: Theme) =>
  StyleSheet.create({
    screen: { ...StyleSheet.absoluteFill, alignItems: 'center' },
    dim: { ...StyleSheet.absoluteFill, backgroundColor: theme.background },
    body: { flexShrink: 1, maxWidth: '100%' },
  })
