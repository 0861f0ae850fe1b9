import type { KeepFocus } from './types'

export const keepFocus: KeepFocus = {}
