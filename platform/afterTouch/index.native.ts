import type { AfterTouch, FollowTouches } from './types'

export const followTouches: FollowTouches = () => {}

export const afterTouch: AfterTouch = action => action()
