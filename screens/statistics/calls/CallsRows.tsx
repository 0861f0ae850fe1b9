import { View } from 'react-native'
import {
  STATISTIC_CALLS_DIRECTION_INCOMING,
  type CallsDirection,
  type StatisticAggregation,
} from '@/core/filters/statisticFilters'
import { percentFormat, priceFormat } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { VALUE_WIDTH } from '../valueWidth'
import { directions } from './directions'
import { nameInTable } from './periodTexts'
import { countCalls, sumUp, type Slot } from './slots'

const arrow = { name: 'angle_right', color: 'MIST10' } as const

/** How many of the incoming calls were missed. */
function useMissed(direction: CallsDirection, incoming: number, missed: number) {
  const texts = useTexts()
  if (direction !== STATISTIC_CALLS_DIRECTION_INCOMING) return undefined
  return { leftSmallText: texts.STATISTIC_SECTORDIAGRAM_MISSED, rightSmallText: percentFormat(incoming, missed) }
}

interface TotalRowProps {
  slots: readonly Slot[]
  direction: CallsDirection
  onPress: () => void
}

/** All calls of the chart. */
export function TotalRow({ slots, direction, onPress }: TotalRowProps) {
  const texts = useTexts()
  const incoming = sumUp(slots, slot => slot.incoming)
  const missed = sumUp(slots, slot => slot.missed)
  return (
    <View>
      <HorisontalLine leftRightMargin />
      <UniversalRow
        {...useMissed(direction, incoming, missed)}
        boldText
        leftText={texts[directions[direction].total]}
        rightText={priceFormat(String(sumUp(slots, slot => countCalls(slot, direction))))}
        rightTextWidth={VALUE_WIDTH}
        rightIcon={arrow}
        testID="calls_total"
        onPress={onPress}
      />
    </View>
  )
}

interface PeriodRowProps {
  slot: Slot
  atype: StatisticAggregation
  direction: CallsDirection
  onPress: () => void
}

/** A day, week or month. */
export function PeriodRow({ slot, atype, direction, onPress }: PeriodRowProps) {
  return (
    <UniversalRow
      {...useMissed(direction, slot.incoming, slot.missed)}
      leftText={nameInTable(slot, atype)}
      rightText={countCalls(slot, direction)}
      rightTextWidth={VALUE_WIDTH}
      rightIcon={arrow}
      testID="calls_period"
      onPress={onPress}
    />
  )
}
