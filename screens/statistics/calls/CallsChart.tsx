import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { CallsDirection, StatisticAggregation } from '@/core/filters/statisticFilters'
import { useHeldTouch } from '@/platform/heldTouch'
import { adjust } from '@/platform/press'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { useScreenSize } from '@/ui/useScreenSize'
import { BarChartWithLabels, LABELS_HEIGHT } from './BarChartWithLabels'
import { directions } from './directions'
import { nameInTooltip } from './periodTexts'
import type { Slot } from './slots'
import { readCounts, StatisticForm } from './StatisticForm'
import { useChartPress } from './useChartPress'

interface CallsChartProps {
  /** Without any there is no chart, but `children`. */
  slots: readonly Slot[]
  atype: StatisticAggregation
  direction: CallsDirection
  /** They stand above the chart; the counts of a bar cover them while the user looks at it. */
  filters: ReactNode
  children?: ReactNode
  /** A finger follows the bars: nothing may scroll. */
  onHold: (isHeld: boolean) => void
}

/** The bars, and the counts of the one that the user looks at: with a finger held on it, a mouse or the arrow keys. */
export function CallsChart({ slots, atype, direction, filters, children, onHold }: CallsChartProps) {
  const texts = useTexts()
  const { constants, BarChartWithLabels: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const { width } = useScreenSize()
  // A phone's screen reader only says the counts: it never leaves the chart, so it would keep them in the way.
  const [hasFocus, setFocus] = useState(false)
  const [isByKey, setByKey] = useState(false)
  const { slot, setSlot, isHeld, handlers } = useChartPress({
    count: slots.length,
    width: width - 4 * constants.containerPadding,
    height: theme.height,
    onStart: () => {
      setByKey(false)
      amplitudeEvent(ampEvents.STATISTIC_GRAPH)
    },
    onHold: isBeginning => {
      if (isBeginning) analyticsEvent('visible_touch')
      onHold(isBeginning)
    },
    onEnd: () => analyticsEvent('toch_stat', 'call_type', directions[direction].word),
  })
  const area = useHeldTouch(() => isHeld)
  const chosen = slot === undefined ? undefined : slots[slot]
  const read = chosen ?? slots.at(-1)
  const isLooking = isHeld || (isByKey && hasFocus)

  function turn(step: 1 | -1) {
    setByKey(true)
    setSlot(Math.min(Math.max((slot ?? slots.length) + step, 0), slots.length - 1))
  }
  function leave() {
    setFocus(false)
    setByKey(false)
    setSlot(undefined)
  }
  return (
    <>
      <ShadowBlock paddingBottom={20}>
        {filters}
        {chosen && isLooking && (
          <StatisticForm title={nameInTooltip(chosen, atype)} slot={chosen} direction={direction} />
        )}
      </ShadowBlock>
      {slots.length === 0 && children}
      {slots.length > 0 && (
        <View>
          <BarChartWithLabels
            key={direction}
            slots={slots}
            atype={atype}
            direction={direction}
            active={isLooking ? slot : undefined}
          />
          <View
            {...adjust(turn)}
            {...handlers}
            ref={area}
            accessible
            tabIndex={0}
            role="slider"
            aria-label={texts[directions[direction].total]}
            aria-valuemin={1}
            aria-valuemax={slots.length}
            aria-valuenow={(slot ?? slots.length - 1) + 1}
            aria-valuetext={read && `${nameInTooltip(read, atype)}: ${readCounts(read, direction, texts)}`}
            testID="calls_chart"
            onFocus={() => setFocus(true)}
            onBlur={leave}
            style={styles.touchArea}
          />
        </View>
      )}
    </>
  )
}

const makeStyles = ({ constants, BarChartWithLabels: theme }: Theme) =>
  StyleSheet.create({
    touchArea: {
      position: 'absolute',
      top: 0,
      left: 2 * constants.containerPadding,
      right: 2 * constants.containerPadding,
      height: theme.height - LABELS_HEIGHT,
      userSelect: 'none',
    },
  })
