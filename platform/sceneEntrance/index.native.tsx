import { useEffect } from 'react'
import { Animated, Easing, StyleSheet, useAnimatedValue, useWindowDimensions } from 'react-native'
import { wantsLessMotion } from '../motion'
import type { Entrance, EnteringView as Draw } from './types'

export const EnteringView: Draw = ({ entrance, style, ...view }) => (
  <Animated.View {...view} style={[StyleSheet.absoluteFill, style, useEntrance(entrance)]} />
)

function useEntrance(entrance: Entrance) {
  const { width, height } = useWindowDimensions()
  const progress = useAnimatedValue(entrance === 'none' || wantsLessMotion() ? 1 : 0)

  useEffect(() => {
    const easing = Easing.out(Easing.cubic)
    Animated.timing(progress, { toValue: 1, duration: 250, easing, useNativeDriver: true }).start()
  }, [progress])

  const from = (distance: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] })
  if (entrance === 'fade') return { opacity: progress }
  return { transform: entrance === 'bottom' ? [{ translateY: from(height) }] : [{ translateX: from(width) }] }
}
