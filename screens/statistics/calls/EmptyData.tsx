import { StyleSheet, Text, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

const heights = [47, 27, 42, 27, 38, 60, 42]

/** Stands in the place of the chart when there is nothing to draw. */
export function EmptyData() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.place}>
      <View style={styles.box}>
        <Text style={styles.text}>{texts.NO_CALLS}</Text>
        {heights.map((height, index) => (
          <View key={index} style={[styles.bar, { left: 42 * index, height }]} />
        ))}
      </View>
    </View>
  )
}

const makeStyles = ({ BarChartWithLabels: { height }, EmptyData: theme }: Theme) =>
  StyleSheet.create({
    place: { height: height - 30, marginBottom: 30, alignItems: 'center' },
    box: { width: 272, height: '100%', alignItems: 'center', justifyContent: 'center' },
    text: { ...theme.fontStyles, color: theme.textColor, fontSize: theme.fontSize },
    bar: { position: 'absolute', bottom: 0, width: 20, backgroundColor: theme.lineBackgroundColor },
  })
