import { useEffect, useEffectEvent, useState } from 'react'
import { wantsLessMotion } from '../motion'
import type { Arc } from './types'

export const circumference = ({ radius }: Arc) => 2 * Math.PI * radius

/** How much of its line an arc holds back when it shows this share of the circle. */
const hidden = (arc: Arc, share: number) => circumference(arc) * (1 - share)

/** Lets `draw` change the lines at each frame. Gives what React draws them with: nothing of them yet, or all. */
export function useGrowth(given: readonly Arc[], draw: (arc: number, hidden: number) => void) {
  const [arcs] = useState(given)
  const [isGrown, setGrown] = useState(wantsLessMotion)
  const drawArc = useEffectEvent(draw)

  useEffect(() => {
    if (wantsLessMotion()) return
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
    frame = requestAnimationFrame(grow)
    return () => cancelAnimationFrame(frame)
  }, [arcs])

  return (isGrown ? given : arcs).map(arc => ({
    ...arc,
    length: circumference(arc),
    hidden: hidden(arc, isGrown ? arc.share : 0),
  }))
}
