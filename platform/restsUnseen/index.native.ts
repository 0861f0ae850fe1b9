import type { ViewStyle } from 'react-native'

/** Phones see to it themselves. */
export const restsUnseen: ViewStyle = {}
