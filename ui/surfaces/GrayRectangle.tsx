/*
 * Draws a text as a tag with a ground of its own, in the colours and size the theme sets for
 * UniversalRow.
 */
import { StyleSheet, Text, View, type TextProps } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

/** A grey tag under a row's text. */
export function GrayRectangle({ style, ...text }: TextProps) {
  const styles = useStyles(makeStyles)
  // The row around the tag makes it only as wide as its text, and flexShrink lets a long text wrap
  // instead of running past the edge.
  return (
    <View style={styles.place}>
      <Text {...text} style={[styles.tag, style]} />
    </View>
  )
}

const makeStyles = ({ constants, UniversalRow: theme }: Theme) =>
  StyleSheet.create({
    place: { flexDirection: 'row', marginTop: 6, marginRight: 25 },
    tag: {
      ...constants.fontNormal,
      flexShrink: 1,
      paddingHorizontal: 6,
      color: theme.grayBoxTextColor,
      backgroundColor: theme.grayBoxBackgroudColor,
      fontSize: theme.grayBoxFontSize,
      lineHeight: 20,
    },
  })
