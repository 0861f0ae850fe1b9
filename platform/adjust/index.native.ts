import type { Adjust } from './types'

export const adjust: Adjust = onStep => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
})
