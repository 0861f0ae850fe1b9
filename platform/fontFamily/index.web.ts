import type { FontFamily } from './types'

/** A browser would draw a serif face while the file is on its way, and letters that the file lacks. */
export const fontFamily: FontFamily = file => `${file}, System`
