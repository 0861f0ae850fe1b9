import type { RestsUnseen } from './types'

/** Phones see to it themselves. */
export const restsUnseen: RestsUnseen = {}
