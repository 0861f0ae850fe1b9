import type { ElevationStyle } from './types'

export const elevationStyle: ElevationStyle = height => ({ elevation: height })
