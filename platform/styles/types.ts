import type { RefCallback } from 'react'
import type { Text, TextProps, ViewStyle } from 'react-native'

/** For a view that shows nothing beyond its edges, and never moves to show it. */
export type Clipped = ViewStyle

/** For a layer that covers everything: in a browser also what lies beside the app. */
export type WholeWindow = ViewStyle

/** Lifts a view off its ground, 0 to 24 points. */
export type ElevationStyle = (height: number) => { elevation?: number; boxShadow?: string }

/** Makes the ref of a text with `adjustsFontSizeToFit`: it is at most so many times its normal size. */
export type FitText = (most: number) => RefCallback<Text> | undefined

/** What a text style calls a font file that we load. */
export type FontFamily = (file: string) => string

/** Makes a field of several lines as high as its text. */
export interface GrowingText {
  fieldSizing?: 'content'
}

/** Props of a text that has no room for more than so many times its normal size. */
export type LimitText = (most: number) => Pick<TextProps, 'maxFontSizeMultiplier'>

/** Props of a text inside another one that moves to the next line as a whole. */
export type Unbroken = (text: string) => Pick<TextProps, 'style' | 'children'>
