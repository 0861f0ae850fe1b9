/*
 * Draws a labelled setting with a sliding switch whose state belongs to the parent. A press on the
 * pane reports the opposite of `value`; the new `value` that comes back restyles the bar and sets
 * the knob moving. The knob's two resting places are worked out from the theme's circle and bar
 * sizes, and the animation reads them from the styles.
 */
import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import type { Icon } from '../icons/icons'
import { PaneText } from '../texts/Typography'
import { RowIcon } from './RowIcon'

interface RadiusCorner {
  topLeft?: number
  topRight?: number
  bottomLeft?: number
  bottomRight?: number
}

interface SwitchPaneProps {
  title: string
  value: boolean
  onValueChange: (value: boolean) => void
  leftIcon?: Icon | Icon[]
  disable?: boolean
  marginTop?: number
  marginBottom?: number
  radiusCorner?: RadiusCorner
  disableLeftRightPadding?: boolean
  testID?: string
  accessibilityLabel?: string
}

/** A setting that is on or off. */
export function SwitchPane({
  title,
  value,
  onValueChange,
  leftIcon,
  disable,
  marginTop,
  marginBottom = 1,
  radiusCorner = {},
  disableLeftRightPadding,
  testID,
  accessibilityLabel = title,
}: SwitchPaneProps) {
  const styles = useStyles(makeStyles)
  // Nothing is stored here: with `value` true a press sends false, and the knob stays put until
  // the parent passes the new value.
  const toggle = () => onValueChange(!value)
  const corners = {
    borderTopLeftRadius: radiusCorner.topLeft,
    borderTopRightRadius: radiusCorner.topRight,
    borderBottomLeftRadius: radiusCorner.bottomLeft,
    borderBottomRightRadius: radiusCorner.bottomRight,
  }
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      testID={testID}
      disabled={disable}
      onPress={toggle}
      style={[styles.pane, corners, { marginTop, marginBottom }, disableLeftRightPadding && styles.withoutSides]}
    >
      <View style={styles.label}>
        {leftIcon && (
          <View style={disable && styles.faint}>
            <RowIcon icon={leftIcon} />
          </View>
        )}
        <PaneText light={disable} style={styles.title}>
          {title}
        </PaneText>
      </View>
      <Toggle value={value} isFaint={disable} />
    </Pressable>
  )
}

/** The knob over its bar. The whole pane is the switch, so this part only shows its state. */
function Toggle({ value, isFaint }: { value: boolean; isFaint?: boolean }) {
  const styles = useStyles(makeStyles)
  // Begins at the current value, so a switch that is already on doesn't slide there when it first
  // appears.
  const [place] = useState(() => new Animated.Value(value ? 1 : 0))

  // The native driver can't animate `left`, a layout property, so this timing runs in JavaScript.
  useEffect(() => {
    Animated.timing(place, { toValue: value ? 1 : 0, duration: 150, useNativeDriver: false }).start()
  }, [place, value])

  // This `left` comes last in the knob's style list and so overrides the one in `knobOn`, with
  // which the knob would jump instead of slide.
  const left = place.interpolate({ inputRange: [0, 1], outputRange: [styles.knobOff.left, styles.knobOn.left] })
  return (
    <View style={[styles.toggle, isFaint && styles.faint]}>
      <View style={[styles.bar, value && styles.barOn]} />
      <Animated.View style={[styles.knob, value && styles.knobOn, { left }]} />
    </View>
  )
}

const WIDTH_OF_KNOBS = 1.9

const makeStyles = ({ constants, colors, SwitchPane: theme }: Theme) => {
  const { circleSize, barHeight } = theme
  const width = circleSize * WIDTH_OF_KNOBS
  const height = Math.max(circleSize, barHeight)
  // Keeps the knob inside a bar that is higher than it. With a circle of 20 and a bar of 30 the
  // gap is 5 and the width 38, so `left` runs from 5 to 13. With a circle of 24 and a bar of 14
  // the gap is 0, and it runs from 0 to 21.6.
  const gap = Math.max(barHeight - circleSize, 0) / 2

  return StyleSheet.create({
    pane: {
      width: '100%',
      minHeight: 60,
      paddingVertical: 8,
      paddingHorizontal: constants.containerPadding,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    withoutSides: { paddingHorizontal: 0 },
    label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, marginRight: 16 },
    title: { flexShrink: 1, minWidth: 0 }, // a long word breaks before it reaches the switch

    faint: { opacity: 0.4 },
    toggle: { width, height, justifyContent: 'center' },
    bar: {
      height: barHeight,
      borderWidth: 1,
      borderRadius: barHeight / 2,
      borderColor: theme.borderColorOff,
      backgroundColor: theme.backgroundColorDisable,
    },
    barOn: { borderWidth: 0, backgroundColor: theme.backgroundColorActive },
    knob: {
      position: 'absolute',
      width: circleSize,
      height: circleSize,
      borderRadius: circleSize / 2,
      borderWidth: 1,
      borderColor: theme.borderColorOff,
      backgroundColor: colors.WHITE,
      ...theme.innerCircleStyle,
    },
    knobOff: { left: gap },
    knobOn: { left: width - circleSize - gap, borderWidth: 0, backgroundColor: theme.circleActiveColor },
  })
}
