import type { ViewProps } from 'react-native'

/** Vertically the next thing lies below. */
export type Direction = 'horizontal' | 'vertical'

/**
 * Props for a view that goes on and back in steps:
 * by the arrow keys in a browser, by the gesture of a screen reader on a phone.
 */
export type Adjust = (onStep: (step: 1 | -1) => void, direction?: Direction) => ViewProps
