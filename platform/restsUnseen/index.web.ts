import type { ViewStyle } from 'react-native'

const look: object = { contentVisibility: 'auto' }

/** For a view of a fixed height: while it is off the screen, what turns or moves in it costs nothing. */
export const restsUnseen: ViewStyle = look
