import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { useProgress } from '@/ui/useProgress'
import { useScreenSize } from '@/ui/useScreenSize'
import { fitRings } from './fitRings'
import { LabelsAround } from './LabelsAround'
import { LabelsBelow } from './LabelsBelow'
import { CHART_HEIGHT, findOnlyKind, type CallsCount, type Kind } from './plan'
import { Rings } from './Rings'

const FADE_MS = 500

export interface ChartProps {
  counts: CallsCount
  /** Told which calls the user wants to see. */
  onPress: (kind: Kind | 'all') => void
}

/** A day's calls as rings that grow when they are first shown, and a label for each kind. */
export function CircularChart(chart: ChartProps) {
  const texts = useTexts()
  const { constants } = useTheme()
  const { width, fontScale, isSmallScreen } = useScreenSize()
  const opacity = useProgress(FADE_MS)

  const inset = isSmallScreen ? 0 : 10
  const beside = findOnlyKind(chart.counts) ? [] : [texts.DASHBOARD_INCOMING, texts.DASHBOARD_OUTGOING]
  const [caption = ''] = beside.sort((a, b) => b.length - a.length)
  const scale = fitRings({ width: width - 2 * constants.containerPadding, inset, caption, fontScale })

  if (!scale) {
    return (
      <>
        <View style={styles.above}>
          <Rings {...chart} opacity={opacity} scale={1} />
        </View>
        <LabelsBelow {...chart} />
      </>
    )
  }
  return (
    <View style={styles.chart}>
      <View style={styles.middle}>
        <Rings {...chart} opacity={opacity} scale={scale} hasCaption />
      </View>
      <LabelsAround {...chart} opacity={opacity} inset={inset} />
    </View>
  )
}

const styles = StyleSheet.create({
  chart: { minHeight: CHART_HEIGHT },
  middle: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: CHART_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  above: { alignItems: 'center', paddingVertical: 20 },
})
