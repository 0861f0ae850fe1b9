import type { KeyboardEvent } from 'react'
import type { Adjust } from './types'

const steps: Partial<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowLeft: -1 }

export const adjust: Adjust = onStep => {
  function onKeyDown(event: KeyboardEvent) {
    const step = steps[event.key]
    if (!step || event.altKey || event.ctrlKey || event.metaKey) return
    event.stopPropagation() // the innermost view that has a use for the key takes it
    onStep(step)
  }
  return { onKeyDown } as object
}
