import { StyleSheet, Text, View, type FlexStyle, type StyleProp, type TextProps, type TextStyle } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'
import { highlightSearch, type TextPart } from './highlightSearch'
import { keepTogether } from './keepTogether'

interface HighlightedTextProps extends Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> {
  text: string
  search?: string
  /** A search that begins with "8" also finds a number that begins with "+7". */
  isPhone?: boolean
  style: StyleProp<TextStyle>
  /** Its place among others. */
  place?: StyleProp<FlexStyle>
}

/** A text with the matches of a search underlined. The lines are limited only while nothing is searched. */
export function HighlightedText({
  text,
  search,
  isPhone,
  style,
  place,
  numberOfLines = 0,
  ellipsizeMode,
}: HighlightedTextProps) {
  const styles = useStyles(makeStyles)
  const { fontScale, isSmallScreen } = useScreenSize()
  if (!search) {
    return (
      // The same words need more lines when the user wants them bigger.
      <Text numberOfLines={Math.ceil(numberOfLines * fontScale)} ellipsizeMode={ellipsizeMode} style={[style, place]}>
        {keepTogether(text, fontScale === 1 && !isSmallScreen)}
      </Text>
    )
  }

  const words = highlightSearch(text, search, isPhone).flatMap(splitWords)
  return (
    <View style={[styles.words, place]}>
      {words.map((word, index) => (
        <Text key={index} style={[style, styles.word, word.found && styles.found]}>
          {word.text}
        </Text>
      ))}
    </View>
  )
}

/** Each word is a text of its own, so that the line can wrap; a plain blank at its end would have no width. */
const splitWords = ({ text, found }: TextPart): TextPart[] =>
  (text.match(/\S+\s*|\s+/g) ?? []).map(word => ({ text: word.replace(/\s/g, '\u00a0'), found }))

const makeStyles = ({ UniversalRow: theme }: Theme) =>
  StyleSheet.create({
    words: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: theme.justifyContent },
    word: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', maxWidth: '100%', marginBottom: 0 },
    // The line keeps its height: a row with a match is as high as one without.
    found: {
      borderBottomWidth: theme.underlineWidth,
      borderBottomColor: theme.underlineColor,
      marginBottom: -theme.underlineWidth,
    },
  })
