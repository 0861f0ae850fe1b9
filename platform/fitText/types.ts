import type { RefCallback } from 'react'
import type { Text } from 'react-native'

/** The ref of a text of one line with `adjustsFontSizeToFit`. Another text needs another key. */
export type FitText = RefCallback<Text> | undefined
