import { useMemo, useRef, useState, type ReactElement } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { STATISTIC_CALLS_DIRECTION_INCOMING, type CallsDirection } from '@/core/filters/statisticFilters'
import type { StatisticCallsData } from '@/core/requests/statistics'
import { useAppSelector } from '@/core/store/store'
import { List } from '@/ui/lists/List'
import type { ListHandle } from '@/ui/lists/useListHandle'
import { FailureView } from '@/ui/pages/FailureView'
import { LoadingCalls, LoadingPanel } from '../Placeholders'
import type { Figures } from '../useStatistics'
import { aggregations } from './aggregations'
import { CallsChart } from './CallsChart'
import { CallsFilters } from './CallsFilters'
import { PeriodRow, TotalRow } from './CallsRows'
import { EmptyData } from './EmptyData'
import { showCalls } from './showCalls'
import { countCalls, readSlots, toDeviceClock, type Slot } from './slots'

interface CallsViewProps {
  /** The title of the tab and the way to its other views. */
  heading: ReactElement
  figures: Figures<StatisticCallsData>
  direction: CallsDirection
  onDirection: (direction: CallsDirection) => void
}

/** The company's calls by days, weeks or months: as bars, as a sum, and as a table that leads to the calls themselves. */
export function CallsView({ heading, figures, direction, onDirection }: CallsViewProps) {
  const { reply, range, isLoading, failure, refresh } = figures
  const atype = useAppSelector(({ statistic }) => statistic.atype)
  const tzo = useAppSelector(({ login }) => login.tzo)
  const list = useRef<ListHandle>(null)
  const [isHeld, setHeld] = useState(false)

  const slots = useMemo(() => readSlots(isLoading ? undefined : reply, tzo), [isLoading, reply, tzo])
  const withCalls = useMemo(() => slots.filter(slot => countCalls(slot, direction) > 0).reverse(), [slots, direction])

  function chooseDirection(next: CallsDirection) {
    onDirection(next)
    list.current?.scrollToTop(false)
  }
  function showPeriod({ start, end }: Slot) {
    if (start && end) showCalls(direction, toDeviceClock(start), toDeviceClock(end))
    analyticsEvent('from_stat_to_history', 'interval', aggregations[atype].word)
  }
  function showAll() {
    analyticsEvent('from_whole_stat_to_history', 'interval', atype)
    showCalls(direction, range.dateFrom, range.dateTo)
  }

  return (
    <List
      ref={list}
      testID="statistic_calls"
      data={withCalls}
      keyOf={slot => String(slots.indexOf(slot))}
      rowHeight={direction === STATISTIC_CALLS_DIRECTION_INCOMING ? 76 : 60}
      renderRow={slot => <PeriodRow slot={slot} atype={atype} direction={direction} onPress={() => showPeriod(slot)} />}
      extraData={[atype, direction]}
      scrollEnabled={!isHeld}
      onRefresh={refresh}
      header={
        <>
          {heading}
          <CallsChart
            slots={withCalls.length ? slots : []}
            atype={atype}
            direction={direction}
            onHold={setHeld}
            filters={
              <CallsFilters direction={direction} onDirection={chooseDirection} range={range} disabled={isLoading} />
            }
          >
            {isLoading && <LoadingPanel />}
            {isLoading && <LoadingCalls withoutFilter />}
            {!isLoading && failure && (
              <FailureView isInList failure={failure.reason} request="getstat" onRetry={refresh} />
            )}
            {!isLoading && !failure && <EmptyData />}
          </CallsChart>
          {withCalls.length > 0 && <TotalRow slots={slots} direction={direction} onPress={showAll} />}
        </>
      }
    />
  )
}
