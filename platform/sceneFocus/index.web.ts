import { useLayoutEffect, useRef } from 'react'
import { canScroll } from '../canScroll'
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
    const findLast = () => findAgain(lastFocused.current, scene)
    // The browser places everything before it moves the focus: that is work enough for a task of its own.
    const soon = setTimeout(() => {
      if (!scene.contains(document.activeElement)) focusOn(findLast() ?? scene)
    })
    // A choice may have the page loaded and drawn anew, with the control that led to it.
    const changes = new MutationObserver(() => {
      if (document.activeElement === document.body || document.activeElement === scene) focusOn(findLast())
    })
    changes.observe(scene, { childList: true, subtree: true })
    for (const userGoesOn of ['keydown', 'pointerdown']) {
      document.addEventListener(userGoesOn, () => changes.disconnect(), { capture: true, once: true })
    }
    const scroll = (event: KeyboardEvent) => focusWhatScrolls(event, scene)
    document.addEventListener('keydown', scroll)
    return () => {
      clearTimeout(soon)
      changes.disconnect()
      document.removeEventListener('keydown', scroll)
    }
  }, [isOnTop])

  return { ref: view, ...props }
}

/** The control, or the one drawn in its place: rows that share a test id can't be told apart. */
function findAgain(control: Element | null, scene: Element) {
  if (!(control instanceof HTMLElement) || control.isConnected) return control
  const { testid } = control.dataset
  const drawn = testid ? [...scene.querySelectorAll(`[data-testid="${CSS.escape(testid)}"]`)].filter(isShown) : []
  return drawn.length === 1 ? drawn[0] : undefined
}

/** A screen may keep the views between which it switches. */
const isShown = (element: Element) => getComputedStyle(element).visibility === 'visible'

function focusOn(element?: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true })
}

const scrollingKeys = ['PageDown', 'PageUp', 'ArrowDown', 'ArrowUp', 'Home', 'End', ' ']

/**
 * Keys scroll what holds the focus. In a scene that has just opened that is its frame, from which Tab goes to the first
 * control, so the focus goes on only when somebody wants to scroll.
 */
function focusWhatScrolls({ key, defaultPrevented }: KeyboardEvent, scene: Element) {
  if (defaultPrevented || !scrollingKeys.includes(key) || !document.activeElement?.contains(scene)) return
  const isReachable = (view: HTMLElement) => canScroll(view) && isShown(view) && !view.closest('[aria-hidden=true]')
  const scroller = [...scene.querySelectorAll('div')].find(isReachable)
  if (!scroller) return
  scroller.style.outlineStyle = 'none'
  focusOn(scroller)
  if (document.activeElement === scroller) return
  scroller.tabIndex = -1 // Safari wants it
  focusOn(scroller)
}
