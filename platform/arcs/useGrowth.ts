import { useEffect, useEffectEvent, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import type { Arc } from './types'

export const circumference = ({ radius }: Arc) => 2 * Math.PI * radius

/** How much of its line an arc holds back when it shows this share of the circle. */
const hidden = (arc: Arc, share: number) => circumference(arc) * (1 - share)

/** Lets `draw` change the lines at each frame. Gives what React draws them with: nothing of them yet, or all. */
export function useGrowth(given: readonly Arc[], draw: (arc: number, hidden: number) => void) {
  const [arcs] = useState(given)
  const [isGrown, setGrown] = useState(false)
  const drawArc = useEffectEvent(draw)

  useEffect(() => {
    const end = Math.max(0, ...arcs.map(({ duration }) => duration))
    let frame = 0
    let start = 0
    function grow(now: number) {
      start ||= now
      const time = now - start
      if (time >= end) return setGrown(true)
      arcs.forEach((arc, index) => drawArc(index, hidden(arc, arc.share * Math.min(1, time / arc.duration))))
      frame = requestAnimationFrame(grow)
    }
    let isShown = true
    void AccessibilityInfo.isReduceMotionEnabled().then(isReduced => {
      if (!isShown) return
      if (isReduced) setGrown(true)
      else frame = requestAnimationFrame(grow)
    })
    return () => {
      isShown = false
      cancelAnimationFrame(frame)
    }
  }, [arcs])

  return (isGrown ? given : arcs).map(arc => ({
    ...arc,
    length: circumference(arc),
    hidden: hidden(arc, isGrown ? arc.share : 0),
  }))
}
