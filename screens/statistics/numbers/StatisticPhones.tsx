import { useMemo, useState, type ReactElement } from 'react'
import { View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { StatisticPhonesData } from '@/core/requests/statistics'
import { useAppSelector } from '@/core/store/store'
import { formatDate } from '@/core/utils/dates'
import { formatString } from '@/core/utils/format'
import { readablePhone } from '@/core/utils/phones'
import { useTexts } from '@/texts/useTexts'
import { List } from '@/ui/lists/List'
import { NothingFound } from '@/ui/lists/NothingFound'
import { FailureView } from '@/ui/pages/FailureView'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { LoadingAccounts } from '../Placeholders'
import type { Figures } from '../useStatistics'
import { VALUE_WIDTH } from '../valueWidth'
import { readNumbers, sumUp, writeMissed, type NumberCounts } from './numbers'
import { PhoneFilters } from './PhoneFilters'

interface StatisticPhonesProps {
  /** The title of the tab and the way to its other views. */
  heading: ReactElement
  figures: Figures<StatisticPhonesData>
}

/** How many calls have reached each of the company's numbers, and how many of them were missed. */
export function StatisticPhones({ heading, figures }: StatisticPhonesProps) {
  const { reply, range, isLoading, failure, refresh } = figures
  const texts = useTexts()
  const isUnique = useAppSelector(({ statistic }) => statistic.phoneFilters.unique)
  const [isAscending, setAscending] = useState(false)
  const numbers = useMemo(() => readNumbers(reply, isUnique, isAscending), [reply, isUnique, isAscending])

  function turnOrder() {
    setAscending(!isAscending)
    amplitudeEvent(ampEvents.STATISTIC_PHONES_SORTING, { type: isAscending ? 'large_small' : 'small_large' })
  }
  const dates = formatDate([range.dateFrom, range.dateTo])
  return (
    <List
      testID="statistic_numbers"
      data={numbers}
      keyOf={({ number }) => number}
      rowHeight={76}
      renderRow={counts => <NumberRow counts={counts} />}
      refreshing={isLoading}
      onRefresh={refresh}
      header={
        <>
          {heading}
          <PhoneFilters range={range} />
          {isLoading && <LoadingAccounts withoutFilter />}
          {!isLoading && failure && (
            <FailureView isInList failure={failure.reason} request="getstat" onRetry={refresh} />
          )}
          {!isLoading && !failure && !numbers.length && (
            <NothingFound
              title={texts.NO_CALLS_ON_PHONES}
              text={formatString(texts.NO_CALLS_FOR_SELECTED_PERIOD, [dates])}
              topPadding={-70}
            />
          )}
          {!isLoading && numbers.length > 0 && (
            <TotalRow numbers={numbers} isAscending={isAscending} onTurn={turnOrder} />
          )}
        </>
      }
      footer={<View style={{ height: 20 }} />}
    />
  )
}

interface TotalRowProps {
  numbers: readonly NumberCounts[]
  isAscending: boolean
  onTurn: () => void
}

/** All numbers together, and the button that turns their order. */
function TotalRow({ numbers, isAscending, onTurn }: TotalRowProps) {
  const texts = useTexts()
  const total = sumUp(numbers)
  return (
    <View>
      <HorisontalLine leftRightMargin />
      <UniversalRow
        testID="numbers_total"
        isTouchText
        boldText
        leftText={texts.STATISTIC_CALLS_DIRECTION_COUNT_INCOMING}
        leftSmallText={texts.STATISTIC_SECTORDIAGRAM_MISSED}
        rightText={String(total.all)}
        rightSmallText={writeMissed(total)}
        rightTextWidth={VALUE_WIDTH}
        rightIcon={{
          name: 'sorting',
          mirrorY: isAscending,
          accessibilityLabel: texts.SPOKEN_ORDER,
          testID: 'turn_order',
          onPress: onTurn,
        }}
      />
    </View>
  )
}

function NumberRow({ counts }: { counts: NumberCounts }) {
  const texts = useTexts()
  return (
    <UniversalRow
      testID="number"
      leftText={readablePhone(counts.number)}
      leftSmallText={texts.STATISTIC_SECTORDIAGRAM_MISSED}
      rightText={counts.all}
      rightSmallText={writeMissed(counts)}
      rightTextWidth={VALUE_WIDTH}
      rightIcon={{ name: 'sorting', color: 'transparent' }}
    />
  )
}
