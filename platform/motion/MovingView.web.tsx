import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MovingView as Draw, Moving } from './types'

/** Writes to the element itself: drawing by React at each frame would take half of a slow phone's time. */
export const MovingView: Draw = ({ x, y, opacity, isOneOfMany, style, ...view }) => {
  const ref = useRef<View>(null)

  useLayoutEffect(() => {
    const element: unknown = ref.current
    if (!(element instanceof HTMLElement)) return
    const [right, down, strength] = [x, y, opacity].map(asNode)
    const leaf = {
      update() {
        element.style.transform = `translate(${right?.__getValue() ?? 0}px, ${down?.__getValue() ?? 0}px)`
        if (strength) element.style.opacity = String(strength.__getValue())
      },
    }
    const nodes = [right, down, strength].filter(node => node !== undefined)
    nodes.forEach(node => node.__addChild(leaf))
    leaf.update()
    // A value that nobody is drawn from stands still: the view takes its next one first.
    return () => queueMicrotask(() => nodes.forEach(node => node.__removeChild(leaf)))
  }, [x, y, opacity])

  return <View {...view} ref={ref} style={[style, !isOneOfMany && styles.ownLayer]} />
}

/** How the library's own animated views hear of a change: as leaves of the values that they are drawn from. */
interface AnimatedNode {
  __getValue: () => number
  __addChild: (leaf: { update: () => void }) => void
  __removeChild: (leaf: { update: () => void }) => void
}

const asNode = (moving: Moving | undefined) => moving as unknown as AnimatedNode | undefined

const ownLayer: object = { willChange: 'transform, opacity' }
const styles = StyleSheet.create({ ownLayer })
