import type { AfterTouch, FollowTouches } from './types'

let isDown = false

export const followTouches: FollowTouches = () => {
  addEventListener('mousedown', () => (isDown = true), true)
  addEventListener('mouseup', () => (isDown = false), true)
}

export const afterTouch: AfterTouch = action => {
  if (isDown) addEventListener('mouseup', () => setTimeout(action), { once: true, capture: true })
  else action()
}
