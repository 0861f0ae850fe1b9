import type { KeyboardEvent } from 'react'
import { readArrow } from './arrowKeys'
import type { Adjust } from './types'

export const adjust: Adjust = (onStep, direction) => {
  function onKeyDown(event: KeyboardEvent) {
    const step = readArrow(event, direction)
    if (!step) return
    event.preventDefault() // tells the views around it that the key has been used
    onStep(step)
  }
  return { onKeyDown } as object
}
