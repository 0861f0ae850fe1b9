import type { Clipped } from './types'

export const clipped: Clipped = { overflow: 'hidden' }
