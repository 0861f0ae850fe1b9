import type { ViewStyle } from 'react-native'

/** For a view of a fixed height: while it is off the screen, what turns or moves in it costs nothing. */
export type RestsUnseen = ViewStyle
