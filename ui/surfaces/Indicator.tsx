import { StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

interface IndicatorProps {
  num: number
  isBig?: boolean
}

/** The counter badge of the tab bar and the settings. */
export function Indicator({ num, isBig }: IndicatorProps) {
  const styles = useStyles(makeStyles)
  return (
    <View style={[styles.badge, isBig && styles.bigBadge]}>
      <Text style={[styles.number, isBig && styles.bigNumber]}>{num}</Text>
    </View>
  )
}

/** Grows with its number: a circle for one or two digits, a pill for more. */
const badge = (size: number) => ({ minWidth: size, minHeight: size, borderRadius: size, paddingHorizontal: size / 5 })

const makeStyles = ({ Indicator: theme }: Theme) =>
  StyleSheet.create({
    badge: {
      ...badge(theme.size),
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.backgroundColor,
    },
    bigBadge: badge(theme.bigSize),
    number: { ...theme.fontText, color: theme.colorText, fontSize: theme.fontSizeText },
    bigNumber: { fontSize: theme.bigFontSizeText },
  })
