import type { KeyboardEvent } from 'react'
import { readArrow } from './arrowKeys'
import type { Adjust } from './types'

export const adjust: Adjust = onStep => {
  function onKeyDown(event: KeyboardEvent) {
    const step = readArrow(event)
    if (!step) return
    event.preventDefault() // tells the views around it that the key has been used
    onStep(step)
  }
  return { onKeyDown } as object
}
