import { memo } from 'react'
import { StyleSheet, View, type Animated } from 'react-native'
import { MovingView } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useProgress } from '@/ui/useProgress'

/** Free space above the highest bar and below all of them. */
const TOP = 20
const BOTTOM = 10
/** Share of a slot that its bar takes. */
const BAR = 0.4
const APPEARING_MS = 500

/** How many calls of each kind a bar stands for. */
export interface BarParts {
  missed: number
  incoming: number
  outgoing: number
}

interface StackedBarChartProps {
  bars: readonly BarParts[]
  width: number
  height: number
  /** The bar under the finger: the others step back. */
  active?: number
}

/** Bars of up to three colours, one for each day, week or month. They come in one after another. */
export function StackedBarChart({ bars, width, height, active }: StackedBarChartProps) {
  const progress = useProgress(APPEARING_MS)
  const highest = Math.max(...bars.map(({ missed, incoming, outgoing }) => missed + incoming + outgoing))
  const scale = highest && (height - TOP - BOTTOM) / highest

  return (
    <View style={[styles.chart, { width, height }]}>
      {bars.map((bar, index) => (
        <Bar
          key={index}
          missed={bar.missed * scale}
          incoming={bar.incoming * scale}
          outgoing={bar.outgoing * scale}
          width={(BAR * width) / bars.length}
          progress={progress}
          arrival={(index + 1) / bars.length}
          isDimmed={active !== undefined && active !== index}
        />
      ))}
    </View>
  )
}

interface BarProps extends BarParts {
  width: number
  progress: Animated.Value
  /** When it has come in, as a share of the whole appearance. */
  arrival: number
  isDimmed: boolean
}

/** Heights are in points. Only the bars that the finger leaves and comes to are drawn anew. */
const Bar = memo(function Bar({ missed, incoming, outgoing, width, progress, arrival, isDimmed }: BarProps) {
  const { colors } = useTheme()
  const themed = useStyles(makeStyles)
  const height = missed + incoming + outgoing
  if (!height) return <View style={[themed.empty, { width }]} />

  return (
    <View style={[styles.bar, { width, height }, isDimmed && styles.dimmed]}>
      <MovingView
        opacity={progress.interpolate({ inputRange: [0, arrival], outputRange: [0, 1], extrapolate: 'clamp' })}
        y={progress.interpolate({ inputRange: [0, arrival, 1.001], outputRange: [10, 1, 0] })}
        style={styles.parts}
      >
        <Part height={missed} color={colors.MISSED} />
        <Part height={incoming} color={colors.INCOMING} isAbove={missed > 0} />
        <Part height={outgoing} color={colors.OUTGOING} isAbove={missed + incoming > 0} />
      </MovingView>
    </View>
  )
})

/** A thin gap sets it off from the colour below. */
function Part({ height, color, isAbove = false }: { height: number; color: string; isAbove?: boolean }) {
  const gap = isAbove ? Math.min(1, height) : 0
  return height > 0 && <View style={{ height: height - gap, marginBottom: gap, backgroundColor: color }} />
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-around', paddingBottom: BOTTOM },
  bar: { borderRadius: 2, overflow: 'hidden' },
  dimmed: { opacity: 0.3 },
  parts: { flex: 1, flexDirection: 'column-reverse' },
})

const makeStyles = ({ BarChartWithLabels: theme }: Theme) =>
  StyleSheet.create({ empty: { height: 1, marginBottom: 1, backgroundColor: theme.emptyColor } })
