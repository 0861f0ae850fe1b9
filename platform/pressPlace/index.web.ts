import type { FindPressPlace } from './types'

/** A press by keyboard has no place of its own: it counts as one in the middle. */
export const findPressPlace: FindPressPlace = ({ currentTarget, target, nativeEvent }) => {
  const view: unknown = currentTarget instanceof Element ? currentTarget : target
  const { top, height } = view instanceof Element ? view.getBoundingClientRect() : { top: 0, height: 0 }
  const pageY = nativeEvent?.pageY || top + height / 2
  return { pageY, locationY: pageY - top }
}
