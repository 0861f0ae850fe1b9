import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'

interface LeafProps {
  index: number
  /** How far the cards have been swiped. */
  offset: Animated.Value
  isShown: boolean
  children: ReactNode
}

/** A card is drawn away to the left; the next one lies beneath it already, and grows meanwhile. */
export function Leaf({ index, offset, isShown, children }: LeafProps) {
  const styles = useStyles(makeStyles)
  const { width } = useScreenSize()
  const during = (turn: number, from: number, to: number) =>
    offset.interpolate({
      inputRange: [(turn - 1) * width, turn * width],
      outputRange: [from, to],
      extrapolate: 'clamp',
    })

  const translateX = during(index + 1, 0, -1.1 * width)
  const coming = { opacity: during(index, 0, 1), transform: [{ scale: during(index, 0.7, 1) }] }
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[StyleSheet.absoluteFill, styles.page, { transform: [{ translateX }] }]}
    >
      <Animated.View style={[styles.card, coming]}>{children}</Animated.View>
    </Animated.View>
  )
}

const makeStyles = ({ OnboardingCard: theme }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: theme.backgroundColor },
    card: { flex: 1 },
  })
