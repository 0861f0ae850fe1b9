import type { KeyboardEvent } from 'react'
import { readArrow } from './arrowKeys'
import type { Adjust, FindPressPlace, KeepFocus, PressBySpace } from './types'

export const adjust: Adjust = (onStep, direction) => {
  function onKeyDown(event: KeyboardEvent) {
    const step = readArrow(event, direction)
    if (!step) return
    event.preventDefault() // tells the views around it that the key has been used
    onStep(step)
  }
  return { onKeyDown } as object
}

/** A press by keyboard has no place of its own: it counts as one in the middle. */
export const findPressPlace: FindPressPlace = ({ currentTarget, target, nativeEvent }) => {
  const view: unknown = currentTarget instanceof Element ? currentTarget : target
  const { top, height } = view instanceof Element ? view.getBoundingClientRect() : { top: 0, height: 0 }
  const pageY = nativeEvent?.pageY || top + height / 2
  return { pageY, locationY: pageY - top }
}

export const keepFocus: KeepFocus = {
  tabIndex: -1,
  // A browser moves the focus when the button goes down, before the press is known.
  onMouseDown: event => event.preventDefault(),
}

const chosenOrSwitched = '[role=checkbox], [role=radio], [role=switch], [role=tab]'

export const pressBySpace: PressBySpace = () =>
  document.addEventListener('keydown', event => {
    const { key, repeat, target } = event
    if (key !== ' ' || repeat || !(target instanceof HTMLElement) || !target.matches(chosenOrSwitched)) return
    event.preventDefault() // or the page scrolls
    target.click()
  })
