import type { Clipped } from './types'

/** What is only hidden is scrolled to as soon as it takes the focus: a field of a page that is still coming in. */
const style: object = { overflow: 'clip' }

export const clipped: Clipped = style
