import type { FindPressPlace } from './types'

/** A press by keyboard has no place of its own: it counts as one in the middle. */
export const findPressPlace: FindPressPlace = (event, view) => {
  const element: unknown = view
  const { top, height } = element instanceof Element ? element.getBoundingClientRect() : { top: 0, height: 0 }
  const pageY = event.nativeEvent?.pageY || top + height / 2
  return { pageY, locationY: pageY - top }
}
