import { elevationStyle } from '@/platform/styles'
import { isIos } from '@/platform/look'

import { type Colors, colorWithOpacity } from './colors'

/** A shadow, ready to spread into a view's style. */
export interface ShadowStyle {
  boxShadow?: string
  elevation?: number
}

export interface IosShadow {
  shadowOffset: { width: number; height: number }
  shadowRadius: number
  shadowColor: string
  shadowOpacity: number
}

export const iosShadow = (
  height: number,
  shadowRadius: number,
  shadowColor: string,
  shadowOpacity: number,
): IosShadow => ({
  shadowOffset: { width: 0, height },
  shadowRadius,
  shadowColor,
  shadowOpacity,
})

/** The shadows of a palette: heights for Android, drawn ones for iOS. */
export const getShadows = (colors: Colors) => ({
  androidShadows: {
    elevationSmall: 2,
    elevationMedium: 6,
    elevationSemiBig: 12,
    elevationBig: 24,
    tabBar: 20,
  },
  iosShadows: {
    elevated: iosShadow(5, 8, colors.ELEVATED_CONTENT, 0.2),
    slightlyElevated: iosShadow(6, 6, colors.SLIGHTLY_ELEVATED, 0.15),
    primaryButton: iosShadow(8, 10, colors.BUTTON, 0.33),
    historyCardPlayer: iosShadow(-4, 15, colors.ELEVATED_CONTENT, 0.08),
    tabBar: iosShadow(0, 10, colors.ELEVATED_CONTENT, 0.1),
  },
})

/** Picks the shadow of the look in force; a look without one gets none. */
export function shadowStyle(ios: IosShadow | undefined, androidHeight = 0): ShadowStyle {
  if (!isIos) return androidHeight ? elevationStyle(androidHeight) : {}
  if (!ios) return {}

  const { width, height } = ios.shadowOffset
  const color = colorWithOpacity(ios.shadowColor, ios.shadowOpacity * 100)
  return { boxShadow: `${width}px ${height}px ${ios.shadowRadius}px ${color}` }
}
