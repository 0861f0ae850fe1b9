import type { GestureResponderEvent } from 'react-native'

/** Where a view was pressed: on the screen and inside the view. Menus are laid beside a row with it. */
export interface PressPlace {
  pageY: number
  locationY: number
}

export type FindPressPlace = (event: GestureResponderEvent) => PressPlace
