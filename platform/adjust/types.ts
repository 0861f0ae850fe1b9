import type { ViewProps } from 'react-native'

/**
 * Props for a view that goes on and back in steps:
 * by the arrow keys in a browser, by the gesture of a screen reader on a phone.
 */
export type Adjust = (onStep: (step: 1 | -1) => void) => ViewProps
