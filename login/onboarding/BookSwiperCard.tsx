import { useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { nativeDriver } from '@/platform/motion'
import { DefaultLogin } from '../DefaultLogin'
import { Cards } from './Cards'
import type { OnboardingCardProps } from './OnboardingCard'

const HAND_OVER_MS = 250

interface BookSwiperCardProps {
  data: readonly OnboardingCardProps[]
  onboardingUpdateFunction: () => void
}

/** The cards; behind the last one waits the sign-in. */
export function BookSwiperCard({ data, onboardingUpdateFunction }: BookSwiperCardProps) {
  const [isOver, setOver] = useState(false)
  const [handOver] = useState(() => new Animated.Value(0))
  const scale = handOver.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] })

  function finish() {
    setOver(true)
    Animated.timing(handOver, { toValue: 1, duration: HAND_OVER_MS, useNativeDriver: nativeDriver }).start()
  }

  if (!isOver) return <Cards data={data} onFinish={finish} />
  return (
    <Animated.View style={[styles.fill, { opacity: handOver, transform: [{ scale }] }]}>
      <DefaultLogin isOnboarding onboardingUpdateFunction={onboardingUpdateFunction} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
