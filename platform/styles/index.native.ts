import { StyleSheet } from 'react-native'
import type {
  Clipped,
  ElevationStyle,
  FitText,
  FontFamily,
  GrowingText,
  LimitText,
  Unbroken,
  WholeWindow,
} from './types'

export const clipped: Clipped = { overflow: 'hidden' }
export const wholeWindow: WholeWindow = StyleSheet.absoluteFill
export const elevationStyle: ElevationStyle = height => ({ elevation: height })
export const fontFamily: FontFamily = file => file

// Phones see to these themselves.
export const fitText: FitText = () => undefined
export const growingText: GrowingText = {}

export const limitText: LimitText = most => ({ maxFontSizeMultiplier: most })

/** A line ends neither at a no-break space nor beside a word joiner. */
export const unbroken: Unbroken = text => ({ children: text.replace(/\s/g, '\u00a0').replaceAll('-', '-\u2060') })
