import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { DateRange } from '@/core/filters/historyFilters'
import {
  getTypes,
  STATISTIC_ATYPE_DAY,
  STATISTIC_ATYPE_WEEEK,
  STATISTIC_INTERVAL_LASTWEEK,
  STATISTIC_INTERVAL_THISWEEK,
  type CallsDirection,
  type StatisticAggregation,
} from '@/core/filters/statisticFilters'
import { setStatisticFilter } from '@/core/store/boundActions'
import { useAppSelector } from '@/core/store/store'
import { keysOf } from '@/core/utils/collections'
import { formatDate } from '@/core/utils/dates'
import { useTexts } from '@/texts/useTexts'
import { SelectRow } from '@/ui/rows/SelectRow'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { aggregations } from './aggregations'
import { directions } from './directions'

/** Only days leave a choice. */
const weeks = {
  [STATISTIC_INTERVAL_THISWEEK]: {
    text: 'STATISTIC_FILTER_THISWEEK',
    chosen: 'STATISTIC_CARD_THISWEEK',
    word: 'this_week',
  },
  [STATISTIC_INTERVAL_LASTWEEK]: {
    text: 'STATISTIC_FILTER_LASTWEEK',
    chosen: 'STATISTIC_CARD_LASTWEEK',
    word: 'last_week',
  },
} as const

type Week = keyof typeof weeks

interface CallsFiltersProps {
  direction: CallsDirection
  onDirection: (direction: CallsDirection) => void
  range: DateRange
  disabled: boolean
}

/** Which calls are counted, and for which time. */
export function CallsFilters({ direction, onDirection, range, disabled }: CallsFiltersProps) {
  const texts = useTexts()
  const { atype, interval } = useAppSelector(({ statistic }) => statistic)
  const types = getTypes(texts)
  const week = interval === STATISTIC_INTERVAL_LASTWEEK ? interval : STATISTIC_INTERVAL_THISWEEK

  function chooseDirection(next: CallsDirection) {
    const { word } = directions[next]
    analyticsEvent('f_call_stat_type', 'call_type', word)
    amplitudeEvent(ampEvents.STATISTIC_CALL_TYPE, { call_type: word })
    onDirection(next)
  }
  function chooseAggregation(next: StatisticAggregation) {
    const { word, interval: first } = aggregations[next]
    analyticsEvent('f_call_stat_interval', 'interval', word)
    amplitudeEvent(ampEvents.STATISTIC_INTERVAL, { type: word })
    setStatisticFilter(next, first)
  }
  function chooseWeek(next: Week) {
    const { word } = weeks[next]
    analyticsEvent('f_call_stat_period_day', 'period', word)
    amplitudeEvent(ampEvents.STATISTIC_PERIOD, { period: word })
    setStatisticFilter(atype, next)
  }

  const days = { leftSmallText: formatDate([range.dateFrom, range.dateTo]), disableBottomLine: true }
  return (
    <>
      <SelectRow
        items={types.map(({ type, title, icon }) => ({ key: type, text: title, icon }))}
        selectedKey={direction}
        leftIcon={types.find(({ type }) => type === direction)?.icon}
        disabled={disabled}
        testID="calls_direction"
        onOpen={() => analyticsEvent('f_call_stat_type_open')}
        onCancel={() => analyticsEvent('f_call_stat_type_cancel')}
        onSelect={chooseDirection}
      />
      <SelectRow
        items={keysOf(aggregations).map(key => ({ key, text: texts[aggregations[key].text] }))}
        selectedKey={atype}
        disabled={disabled}
        testID="calls_aggregation"
        onOpen={() => analyticsEvent('f_call_stat_interval_open')}
        onCancel={() => analyticsEvent('f_call_stat_interval_cancel')}
        onSelect={chooseAggregation}
      />
      {atype === STATISTIC_ATYPE_DAY ? (
        <SelectRow
          {...days}
          items={keysOf(weeks).map(key => ({ key, text: texts[weeks[key].text] }))}
          selectedKey={week}
          value={texts[weeks[week].chosen]}
          disabled={disabled}
          testID="calls_interval"
          onOpen={() => analyticsEvent('f_call_stat_period')}
          onCancel={() => analyticsEvent('f_call_stat_period_cancel')}
          onSelect={chooseWeek}
        />
      ) : (
        <UniversalRow
          {...days}
          leftText={
            atype === STATISTIC_ATYPE_WEEEK ? texts.STATISTIC_FILTER_3MONTH_NAME : texts.STATISTIC_FILTER_YEAR_NAME
          }
          testID="calls_interval"
        />
      )}
    </>
  )
}
