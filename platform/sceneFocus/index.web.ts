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
    if (!isOnTop) lastFocused.current = scene.contains(focused) ? focused : null
    else if (!scene.contains(focused)) focusOn(lastFocused.current?.isConnected ? lastFocused.current : scene)
  }, [isOnTop])

  return { ref: view, ...props }
}

function focusOn(element: Element) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true })
}
