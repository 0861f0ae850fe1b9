import type { FontFamily } from './types'

export const fontFamily: FontFamily = file => file
