import type { ElevationStyle } from './types'

/** Browsers know no elevation, so we draw the shadow that Android would. */
export const elevationStyle: ElevationStyle = height => ({
  boxShadow: `0px ${height / 2}px ${height}px rgba(0, 0, 0, ${height ? 0.2 : 0})`,
})
