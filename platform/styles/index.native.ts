import type { Clipped, ElevationStyle, FitText, FontFamily, GrowingText, RestsUnseen } from './types'

export const clipped: Clipped = { overflow: 'hidden' }
export const elevationStyle: ElevationStyle = height => ({ elevation: height })
export const fontFamily: FontFamily = file => file

// Phones see to these themselves.
export const fitText: FitText = undefined
export const growingText: GrowingText = {}
export const restsUnseen: RestsUnseen = {}
