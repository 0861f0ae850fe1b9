import { StyleSheet, Text, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'
import { CHART_HEIGHT, RINGS_RADIUS } from './chart/plan'

/** Stands in the place of the chart on a day without calls. */
export function NoCalls() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize() // bigger words would run over the ring
  return (
    <View style={styles.block}>
      <View style={styles.ring} />
      <Text style={[styles.text, { fontSize: styles.text.fontSize / Math.max(1, fontScale) }]}>
        {texts.DASHBOARD_EMPTY_TITLE}
      </Text>
    </View>
  )
}

const makeStyles = ({ NoCalls: theme, ShadowBlock }: Theme) =>
  StyleSheet.create({
    block: {
      height: CHART_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: ShadowBlock.borderRadius,
      backgroundColor: theme.backgroundColor,
    },
    ring: {
      position: 'absolute',
      width: 2 * RINGS_RADIUS,
      height: 2 * RINGS_RADIUS,
      borderRadius: RINGS_RADIUS,
      borderWidth: 19,
      borderColor: theme.circleColor,
    },
    text: {
      ...theme.fontStyles,
      maxWidth: 140,
      color: theme.color,
      fontSize: theme.fontSize,
      textAlign: 'center',
    },
  })
