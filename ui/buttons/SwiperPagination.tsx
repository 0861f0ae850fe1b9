import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

const STEP = 20
/** How strongly a dot is drawn, by its distance from the current page. */
const STRENGTHS = [1, 0.4, 0.3, 0.2, 0]

interface SwiperPaginationProps {
  /** How far the pages have been swiped. */
  animatedValue: Animated.Value
  count: number
  /** The width of a page. */
  snapToInterval: number
  opacity?: number | Animated.Value | Animated.AnimatedInterpolation<number>
  containerStyle?: StyleProp<ViewStyle>
  /** Fills the current page's dot. */
  colorRound?: string
  withoutScale?: boolean
}

/** The dots of a paged view: the current one stands in the middle, its neighbours fade with their distance. */
export function SwiperPagination(props: SwiperPaginationProps) {
  const { animatedValue, count, snapToInterval, opacity, containerStyle, colorRound, withoutScale } = props
  const styles = useStyles(makeStyles)
  const pages = Array.from({ length: count }, (_, page) => page)

  const follow = (valueAt: (page: number) => number) =>
    count < 2
      ? valueAt(0)
      : animatedValue.interpolate({
          inputRange: pages.map(page => page * snapToInterval),
          outputRange: pages.map(valueAt),
        })

  return (
    <Animated.View style={[styles.row, { opacity }, containerStyle ?? styles.top]}>
      {pages.map(dot => {
        const distance = (page: number) => Math.abs(dot - page)
        const scale = follow(page => (withoutScale || distance(page) === 0 ? 1 : 0.8))
        const look = {
          opacity: follow(page => STRENGTHS[distance(page)] ?? 0),
          transform: [{ translateX: follow(page => STEP * (dot - page)) }, { scale }],
        }
        return (
          <Animated.View key={dot} style={[styles.dot, colorRound && styles.back, look]}>
            {colorRound && (
              <Animated.View
                style={[
                  styles.fill,
                  { backgroundColor: colorRound, opacity: follow(page => (distance(page) === 0 ? 1 : 0)) },
                ]}
              />
            )}
          </Animated.View>
        )
      })}
    </Animated.View>
  )
}

const makeStyles = ({ SwiperPagination: theme }: Theme) => {
  const circle = { width: theme.roundSize, height: theme.roundSize, borderRadius: 5 }
  return StyleSheet.create({
    row: { position: 'absolute', left: 0, right: 0, zIndex: 9999, alignItems: 'center', pointerEvents: 'none' },
    top: { top: 0, height: 60 },
    dot: { ...circle, position: 'absolute', bottom: 11, backgroundColor: theme.roundColor },
    fill: { ...circle, position: 'absolute' },
    back: { backgroundColor: theme.backColor },
  })
}
