import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { nativeDriver, wantsLessMotion } from '@/platform/motion'

/**
 * Runs evenly from 0 to 1 when its view is first shown, for the bars of a chart or a fading text in a `MovingView`.
 * Where the system asks for less motion it is at its end at once.
 */
export function useProgress(duration: number): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (wantsLessMotion()) return progress.setValue(1)
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    })
    run.start()
    return () => run.stop()
  }, [progress, duration])

  return progress
}
