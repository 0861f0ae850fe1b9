import { Pressable, StyleSheet, View } from 'react-native'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { openWebInterface } from '@/core/utils/openWebInterface'
import { MovingView } from '@/platform/motion'
import { useButtonPress } from '@/ui/buttons/useButtonPress'
import { Picture } from '@/ui/pictures/Picture'
import { rect, sparks, star, type Part } from '@/ui/pictures/shapes'
import { useProgress } from '@/ui/useProgress'

const SIZE = 98
const MOVING_MS = 2_000
const BOX = { width: 98, height: 98 }

/** The lid hops this high, again and again. */
const hops = [0, -9, 0, -9, 0, -5, 0]

interface SvgButtonProps {
  url: string
  /** Name of the report when it is pressed. */
  onOpenEvent?: string
  width?: number
  height?: number
  positionTop?: number
  positionRight?: number
  accessibilityLabel: string
}

/** A present that leads to a page of the web. What is in it wants to get out, but calms down soon. */
export function SvgButton({ url, onOpenEvent, accessibilityLabel, ...place }: SvgButtonProps) {
  const { width = 0, height = 0, positionTop = 0, positionRight = 0 } = place
  const progress = useProgress(MOVING_MS)
  const inputRange = hops.map((_hop, index) => index / (hops.length - 1))

  function open() {
    if (onOpenEvent) amplitudeEvent(onOpenEvent)
    openWebInterface(url)
  }
  const press = useButtonPress(open, 'SvgButton', false)
  const size = { width: width || SIZE, height: height || SIZE }
  return (
    <Pressable
      role="link"
      aria-label={accessibilityLabel}
      testID="gift"
      onPress={press}
      style={[styles.place, size, { top: positionTop, right: positionRight }]}
    >
      <View style={StyleSheet.absoluteFill}>
        <Picture parts={box} box={BOX} />
      </View>
      <MovingView y={progress.interpolate({ inputRange, outputRange: hops })} style={StyleSheet.absoluteFill}>
        <Picture parts={lid} box={BOX} />
      </MovingView>
    </Pressable>
  )
}

const box: Part[] = [
  ...sparks([12, 50, 2.5], [88, 48, 3]),
  { path: rect(25, 62, 48, 32, 5), color: 'MAIN' },
  { path: rect(44, 62, 10, 32), color: 'BUTTON' },
]

const lid: Part[] = [
  { path: rect(20, 51, 58, 14, 4), color: 'MAIN' },
  { path: rect(44, 51, 10, 14), color: 'BUTTON' },
  { path: 'M49 50C30 48 32 33 49 50C66 33 68 48 49 50', color: 'BUTTON', line: 4 },
  { path: star(84, 36, 5), color: 'ATTENTION' },
]

const styles = StyleSheet.create({ place: { position: 'absolute', zIndex: 11 } })
