import { useLayoutEffect, useRef } from 'react'
import type { UseSceneFocus } from './types'

const props: object = { tabIndex: -1, style: { outlineStyle: 'none' } }

export const useSceneFocus: UseSceneFocus = isOnTop => {
  const view = useRef(null)
  const lastFocused = useRef<Element>(null)

  useLayoutEffect(() => {
    const scene: unknown = view.current
    if (!(scene instanceof HTMLElement)) return
    const focused = document.activeElement
    scene.inert = !isOnTop
    if (!isOnTop) {
      if (scene.contains(focused)) lastFocused.current = focused
      return
    }
    // The browser places everything before it moves the focus: that is work enough for a task of its own.
    const soon = setTimeout(() => {
      if (scene.contains(document.activeElement)) return
      focusOn(lastFocused.current?.isConnected ? lastFocused.current : scene)
    })
    return () => clearTimeout(soon)
  }, [isOnTop])

  return { ref: view, ...props }
}

function focusOn(element: Element) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true })
}
