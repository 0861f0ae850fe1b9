import { useMemo } from 'react'
import { StyleSheet, View, type Animated } from 'react-native'
import { MovingView } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

const STEP = 20
/** How strongly a dot is drawn, by its distance from the current card. Farther ones can't be seen. */
const STRENGTHS = [1, 0.4, 0.3, 0.2]

export interface CardDotsProps {
  shift: Animated.Value
  pageWidth: number
  /** The card at which the shift is 0, the one in view, and how many there are. */
  first: number
  place: number
  count: number
}

/** A dot for each card, the current one in the middle. They move as one: a swipe has no time for each of them. */
export function CardDots({ shift, pageWidth, first, place, count }: CardDotsProps) {
  const styles = useStyles(makeStyles)
  const x = useMemo(
    () => shift.interpolate({ inputRange: [-pageWidth, 0], outputRange: [-STEP, 0] }),
    [shift, pageWidth],
  )
  const start = Math.max(0, place - STRENGTHS.length + 1)
  const end = Math.min(count, place + STRENGTHS.length)

  return (
    <MovingView x={x} style={styles.row}>
      {Array.from({ length: end - start }, (_, index) => start + index).map(dot => {
        const distance = Math.abs(dot - place)
        const look = {
          opacity: STRENGTHS[distance],
          transform: [{ translateX: (dot - first) * STEP }, { scale: distance ? 0.8 : 1 }],
        }
        return <View key={dot} style={[styles.dot, look]} />
      })}
    </MovingView>
  )
}

const makeStyles = ({ SwiperPagination: theme }: Theme) =>
  StyleSheet.create({
    row: { position: 'absolute', bottom: 11, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
    dot: {
      position: 'absolute',
      bottom: 0,
      width: theme.roundSize,
      height: theme.roundSize,
      borderRadius: 5,
      backgroundColor: theme.roundColor,
    },
  })
