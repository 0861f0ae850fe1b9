import type { AfterTouch } from './types'

export const afterTouch: AfterTouch = action => action()
