import type { GestureResponderEvent, ViewProps } from 'react-native'

/** Vertically the next thing lies below. */
export type Direction = 'horizontal' | 'vertical'

/**
 * Props for a view that goes on and back in steps:
 * by the arrow keys in a browser, by the gesture of a screen reader on a phone.
 */
export type Adjust = (onStep: (step: 1 | -1) => void, direction?: Direction) => ViewProps

/** Props for a button that goes when its text field loses the focus: neither a press nor the tab key takes it away. */
export interface KeepFocus {
  tabIndex?: -1
  onMouseDown?: (event: { preventDefault: () => void }) => void
}

/** From then on the space key presses whatever the enter key does: libraries of the browser see to buttons only. */
export type PressBySpace = () => void

/** Where a view was pressed: on the screen and inside the view. Menus are laid beside a row with it. */
export interface PressPlace {
  pageY: number
  locationY: number
}

export type FindPressPlace = (event: GestureResponderEvent) => PressPlace
