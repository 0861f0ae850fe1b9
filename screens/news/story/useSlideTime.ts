import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { nativeDriver } from '@/platform/motion'

const SLIDE_MS = 6_000

/** How much of a slide's time has passed, 0 to 1. It stands still while `isRunning` is false, and calls back at the end. */
export function useSlideTime(slide: number, isRunning: boolean, onEnd: () => void): Animated.Value {
  const [passed] = useState(() => new Animated.Value(0))
  const spent = useRef(0)
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    spent.current = 0
    passed.setValue(0)
  }, [slide, passed])

  useEffect(() => {
    if (!isRunning) return
    const startedAt = Date.now()
    const duration = Math.max(0, SLIDE_MS - spent.current)
    const timer = setTimeout(() => end(), duration)
    const run = Animated.timing(passed, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    })
    run.start()
    return () => {
      clearTimeout(timer)
      run.stop()
      spent.current += Date.now() - startedAt
    }
  }, [slide, isRunning, passed])

  return passed
}
