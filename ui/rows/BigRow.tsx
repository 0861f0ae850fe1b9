/*
 * Sets a list row inside a view with the theme's background, rounding and shadow; it fixes the
 * row's vertical padding at 15 and drops the separator, so its props leave both of those out.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { UniversalRow } from './UniversalRow'
import type { UniversalRowProps } from './universalRowProps'

/** A row that stands alone, as a card. */
export function BigRow(props: Omit<UniversalRowProps, 'disableBottomLine' | 'paddingTopBottom'>) {
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.card}>
      <UniversalRow {...props} disableBottomLine paddingTopBottom={15} />
    </View>
  )
}

const makeStyles = ({ BigRow: theme }: Theme) =>
  StyleSheet.create({
    card: {
      paddingTop: 4,
      paddingBottom: 3,
      backgroundColor: theme.backgroundColor,
      borderRadius: theme.borderRadius,
      ...theme.shadow,
    },
  })
