import type { UseSceneFocus } from './types'

export const useSceneFocus: UseSceneFocus = isOnTop => ({ 'aria-hidden': !isOnTop })
