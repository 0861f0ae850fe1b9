import type { TextProps } from 'react-native'
import { fitText } from '@/platform/styles'

/** Props of a text of one line that is drawn smaller where it has too little room. Another text needs another key. */
export const oneLine = {
  ref: fitText,
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  maxFontSizeMultiplier: 1.3,
} satisfies TextProps & { ref: typeof fitText }

/** A word or a phone number alone would rather be smaller than broken in two. */
export const isOneWord = (text = '') => /^(\S*|[-+()\d\s]*)$/.test(text.trim())
