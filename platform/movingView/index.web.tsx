import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MovingView as Draw, Moving } from './types'

/** Writes to the element itself: drawing by React at each frame would take half of a slow phone's time. */
export const MovingView: Draw = ({ x, y, opacity, style, ...view }) => {
  const ref = useRef<View>(null)

  useLayoutEffect(() => {
    const element: unknown = ref.current
    if (!(element instanceof HTMLElement)) return
    const place = { x: 0, y: 0 }
    const move = () => (element.style.transform = `translate(${place.x}px, ${place.y}px)`)
    const ends = [
      follow(x, value => ((place.x = value), move())),
      follow(y, value => ((place.y = value), move())),
      follow(opacity, value => (element.style.opacity = String(value))),
    ]
    return () => ends.forEach(end => end?.())
  }, [x, y, opacity])

  return <View {...view} ref={ref} style={[style, styles.ownLayer]} />
}

function follow(moving: Moving | undefined, write: (value: number) => void) {
  if (!moving) return undefined
  const id = moving.addListener(({ value }) => write(value))
  // The library keeps the current value to itself, but tells it to whoever draws it.
  write((moving as unknown as { __getValue: () => number }).__getValue())
  return () => moving.removeListener(id)
}

const ownLayer: object = { willChange: 'transform, opacity' }
const styles = StyleSheet.create({ ownLayer })
