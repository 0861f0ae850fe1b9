import { fitText, limitText } from '@/platform/styles'

/** Characters that can still be read when they are drawn small enough for a line. */
const MOST_FOR_A_LINE = 24
const MOST_FOR_TWO_LINES = 60

const shrinkFrom = (most: number, numberOfLines = 1) => ({
  ref: fitText(most),
  numberOfLines,
  adjustsFontSizeToFit: true,
  maxFontSizeMultiplier: most,
})

const shrinks = shrinkFrom(1.3)
const isCut = { numberOfLines: 1, ...limitText(1.3) }

/** Props of a text of one line: it is drawn smaller where it has too little room. Another text needs another key. */
export const oneLine = (text = '') => (text.length > MOST_FOR_A_LINE ? isCut : shrinks)

const shrinksOnTwoLines = shrinkFrom(1.3, 2)
const isCutOnTwoLines = { numberOfLines: 2, ...limitText(1.3) }

/** The same for a text that may have two lines. */
export const twoLines = (text = '') => (text.length > MOST_FOR_TWO_LINES ? isCutOnTwoLines : shrinksOnTwoLines)

/** The same for one of several words side by side, which have one size. */
export const smallLabel = shrinkFrom(1)

/** A word or a phone number alone would rather be smaller than broken in two. */
export const isOneWord = (text = '') => text.length <= MOST_FOR_A_LINE && /^(\S*|[-+()\d\s]*)$/.test(text.trim())
