import type { GrowingText } from './types'

/** Phones do it themselves. */
export const growingText: GrowingText = {}
