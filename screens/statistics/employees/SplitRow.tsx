import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { makeRowStyles } from '@/ui/rows/rowStyles'
import { useScreenSize } from '@/ui/useScreenSize'

/** Of the screen's width, for a share of 100 %. */
const LONGEST = 0.6
const BAR_HEIGHT = 6

interface SplitRowProps {
  title: string
  value: string
  /** Per cent. */
  share: number
  color: 'INCOMING' | 'OUTGOING' | 'MISSED'
  /** It holds facts, not an action: a tap is only reported. */
  onPress: () => void
}

/** A part of a sum, with a bar as long as its share. */
export function SplitRow({ title, value, share, color, onPress }: SplitRowProps) {
  const { colors } = useTheme()
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const { width } = useScreenSize()
  const bar = share ? { width: (LONGEST * width * share) / 100, backgroundColor: colors[color] } : styles.none
  return (
    <Pressable accessible tabIndex={-1} onPress={onPress} style={styles.row}>
      <View style={styles.main}>
        <Text style={rowStyles.text}>{title}</Text>
        <View style={[styles.bar, bar]} />
      </View>
      <View style={styles.figures}>
        <Text style={rowStyles.text}>{value}</Text>
        <Text style={rowStyles.smallText}>{share}%</Text>
      </View>
    </Pressable>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: 10,
      paddingVertical: 12,
      paddingLeft: 40 + constants.containerPadding, // where the texts of rows with an icon begin
      paddingRight: constants.containerPadding,
    },
    main: { flex: 1 },
    bar: { maxWidth: '100%', height: BAR_HEIGHT, marginTop: 6, borderRadius: 3 },
    none: { width: BAR_HEIGHT, backgroundColor: colors.MIST10 },
    figures: { alignItems: 'flex-end' },
  })
