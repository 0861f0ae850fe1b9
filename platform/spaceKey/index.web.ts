import type { PressBySpace } from './types'

export const pressBySpace: PressBySpace = onPress => ({
  onKeyDown(event) {
    if (event.key !== ' ' || event.repeat) return
    event.preventDefault() // or the page scrolls
    onPress(event as unknown as Parameters<typeof onPress>[0])
  },
})
