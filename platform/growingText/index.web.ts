import type { GrowingText } from './types'

export const growingText: GrowingText = { fieldSizing: 'content' }
