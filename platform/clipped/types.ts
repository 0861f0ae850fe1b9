import type { ViewStyle } from 'react-native'

/** Style of a view that shows nothing beyond its edges, and never moves to show it. */
export type Clipped = ViewStyle
