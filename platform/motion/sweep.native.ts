import { useEffect } from 'react'
import { Animated, Easing } from 'react-native'
import { wantsLessMotion } from './lessMotion'
import type { UseSweep } from './types'

const progress = new Animated.Value(0)
let loop: Animated.CompositeAnimation | undefined
let shown = 0

const sweepAndRest = () =>
  Animated.sequence([
    Animated.timing(progress, { toValue: 1, duration: 2000, easing: Easing.linear, useNativeDriver: true }),
    Animated.delay(1500),
  ])

export const useSweep: UseSweep = width => {
  useEffect(() => {
    if (wantsLessMotion()) return
    shown++
    if (!loop) {
      loop = Animated.loop(sweepAndRest())
      loop.start()
    }
    return () => {
      shown--
      if (shown > 0) return
      loop?.stop()
      loop = undefined
    }
  }, [])

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-0.4 * width, width] })
  return { transform: [{ translateX }] }
}
