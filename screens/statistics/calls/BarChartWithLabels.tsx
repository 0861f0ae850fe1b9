import { memo, useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import {
  STATISTIC_ATYPE_DAY,
  STATISTIC_ATYPE_MONTH,
  STATISTIC_CALLS_DIRECTION_ALL,
  STATISTIC_CALLS_DIRECTION_MISSED,
  STATISTIC_CALLS_DIRECTION_OUTGOING,
  type CallsDirection,
  type StatisticAggregation,
} from '@/core/filters/statisticFilters'
import { MovingView } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { smallLabel } from '@/ui/texts/fittedText'
import { useProgress } from '@/ui/useProgress'
import { useScreenSize } from '@/ui/useScreenSize'
import { labelsOf, type ChartLabel } from './periodTexts'
import type { Slot } from './slots'
import { StackedBarChart, type BarParts } from './StackedBarChart'

/** Of the labels, with the free space below them. */
export const LABELS_HEIGHT = 40

interface BarChartWithLabelsProps {
  slots: readonly Slot[]
  atype: StatisticAggregation
  direction: CallsDirection
  /** The bar under the finger. */
  active?: number
}

/** The calls of a period as bars, with what they stand for below them. */
export function BarChartWithLabels({ slots, atype, direction, active }: BarChartWithLabelsProps) {
  const { constants, BarChartWithLabels: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const { width, isSmallScreen } = useScreenSize()
  const progress = useProgress(500)
  const bars = useMemo(() => slots.map(slot => partsOf(slot, direction)), [slots, direction])
  const labels = useMemo(() => labelsOf(slots, atype, isSmallScreen), [slots, atype, isSmallScreen])

  const chartWidth = width - 4 * constants.containerPadding
  const slotWidth = chartWidth / slots.length
  const isByMonth = atype === STATISTIC_ATYPE_MONTH
  const side = constants.contentPadding - (isByMonth ? 0.3 * slotWidth : 0) - (atype === STATISTIC_ATYPE_DAY ? 4 : 0)
  return (
    <View style={[styles.block, active !== undefined && styles.pressed]}>
      <StackedBarChart
        bars={bars}
        width={chartWidth - (isByMonth ? 0.35 * slotWidth : 0)}
        height={theme.height - LABELS_HEIGHT}
        active={active}
      />
      <MovingView opacity={progress} style={[styles.labels, { paddingHorizontal: side }]}>
        {labels.map(({ slot, text, isDayOff }) => (
          <Label
            key={slot}
            text={text}
            isDayOff={isDayOff}
            isDimmed={active !== undefined && active !== slot}
            isWide={labels.length === 2}
          />
        ))}
      </MovingView>
    </View>
  )
}

/** Missed calls have a colour of their own among the incoming ones. */
function partsOf({ incoming, missed, outgoing }: Slot, direction: CallsDirection): BarParts {
  if (direction === STATISTIC_CALLS_DIRECTION_MISSED) return { missed, incoming: 0, outgoing: 0 }
  if (direction === STATISTIC_CALLS_DIRECTION_OUTGOING) return { missed: 0, incoming: 0, outgoing }
  const answered = Math.max(0, incoming - missed)
  return { missed, incoming: answered, outgoing: direction === STATISTIC_CALLS_DIRECTION_ALL ? outgoing : 0 }
}

interface LabelProps extends Pick<ChartLabel, 'text' | 'isDayOff'> {
  isDimmed: boolean
  /** Only the first and the last bar have one. */
  isWide: boolean
}

const Label = memo(function Label({ text, isDayOff, isDimmed, isWide }: LabelProps) {
  const { BarChartWithLabels: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const color = isDayOff
    ? theme[isDimmed ? 'weekendsColorWithOpacity' : 'weekendsColor']
    : theme[isDimmed ? 'labelColorWithOpacity' : 'labelColor']
  return (
    <Text key={text} {...smallLabel} style={[styles.label, !isWide && styles.cell, { color }]}>
      {text}
    </Text>
  )
})

const makeStyles = ({ constants, BarChartWithLabels: theme }: Theme) =>
  StyleSheet.create({
    block: {
      height: theme.height,
      marginBottom: 10,
      marginHorizontal: constants.containerPadding,
      alignItems: 'center',
      borderRadius: theme.borderRadius,
      backgroundColor: theme.backgroundColor,
    },
    pressed: { backgroundColor: theme.backgroundColorActive },
    labels: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
    label: { ...theme.fontStyles, flexShrink: 1, paddingHorizontal: 5, fontSize: theme.fontSize, lineHeight: 20 },
    cell: { flex: 1, paddingHorizontal: 2, textAlign: 'center' },
  })
