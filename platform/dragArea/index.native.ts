import type { UseDragArea } from './types'

export const useDragArea: UseDragArea = () => undefined
