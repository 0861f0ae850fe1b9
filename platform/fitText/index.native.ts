import type { FitText } from './types'

/** Phones do it themselves. */
export const fitText: FitText = undefined
