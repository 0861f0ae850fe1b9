import type { PressBySpace } from './types'

export const pressBySpace: PressBySpace = () => {}
