import type { Adjust, FindPressPlace, KeepFocus, PressBySpace } from './types'

export const adjust: Adjust = onStep => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
})

export const findPressPlace: FindPressPlace = ({ nativeEvent: { pageY, locationY } }) => ({ pageY, locationY })
export const keepFocus: KeepFocus = {}
export const pressBySpace: PressBySpace = () => {}
