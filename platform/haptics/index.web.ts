import type { Tick } from './types'

export const lightTick: Tick = () => {}
