import type { UseHeldTouch } from './types'

export const useHeldTouch: UseHeldTouch = () => undefined
