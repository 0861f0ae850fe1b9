import type { FindPressPlace } from './types'

export const findPressPlace: FindPressPlace = ({ nativeEvent }) => ({
  pageY: nativeEvent.pageY,
  locationY: nativeEvent.locationY,
})
