import type { Tick } from './types'

export const lightTick: Tick = () => {}
export const heavyTick: Tick = () => {}
