import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { DateRange, ViaSelection } from '@/core/filters/historyFilters'
import { getFromToDateInterval } from '@/core/filters/periods'
import {
  selectIntervalState,
  STATISTIC_EMPLOYEE_CUSTOM_PERIOD,
  type PhoneFilters as Filters,
  type StatisticPeriod,
} from '@/core/filters/statisticFilters'
import { SceneRouter } from '@/core/router'
import { setPhoneFilters } from '@/core/store/boundActions'
import { INITIAL_STATE } from '@/core/store/slices/history'
import { store, useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { SelectRow } from '@/ui/rows/SelectRow'
import { ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { NumbersRow } from '../NumbersRow'
import { PeriodRow } from '../periods/PeriodRow'
import { countInSession, listReports } from './reports'

/** Other fields may have changed since the row was drawn. */
const change = (filters: Partial<Filters>) =>
  setPhoneFilters({ ...store.getState().statistic.phoneFilters, ...filters })

function choosePeriod(period: StatisticPeriod, { dateFrom, dateTo }: DateRange) {
  countInSession(ampEvents.STATISTIC_PHONES_PERIOD_SUBMIT, { period: selectIntervalState[period] })
  change({ period, interval: [dateFrom, dateTo] })
}

function openCalendar(range?: DateRange) {
  const calendar = SceneRouter.open('customPeriodCalendar', {
    range,
    onApply(range) {
      choosePeriod(STATISTIC_EMPLOYEE_CUSTOM_PERIOD, range)
      SceneRouter.close(calendar)
    },
  })
}

function chooseMode(mode: 'all' | 'unique') {
  countInSession(ampEvents.STATISTIC_PHONES_TYPE_SUBMIT, { type: mode })
  change({ unique: mode === 'unique' })
}

function chooseNumbers(via: ViaSelection) {
  countInSession(ampEvents.STATISTIC_PHONES_VIA_SUBMIT)
  change({ via })
}

/** Which calls to which of the company's numbers are counted. */
export function PhoneFilters({ range }: { range: DateRange }) {
  const texts = useTexts()
  const {
    period,
    interval,
    unique,
    via = INITIAL_STATE.via,
  } = useAppSelector(({ statistic }) => statistic.phoneFilters)

  return (
    <ShadowBlock paddingBottom={20}>
      <PeriodRow
        period={period}
        range={range}
        onOpen={() => countInSession(ampEvents.STATISTIC_PHONES_PERIOD)}
        onCancel={() => amplitudeEvent(ampEvents.STATISTIC_PHONES_PERIOD_CANCEL)}
        onChoose={next => choosePeriod(next, getFromToDateInterval(next))}
        onCustom={() => openCalendar(interval.length > 0 ? range : undefined)}
      />
      <SelectRow
        items={[
          { key: 'all', text: texts.ALL_INCOMING },
          { key: 'unique', text: texts.UNIQUE_INCOMING },
        ]}
        selectedKey={unique ? 'unique' : 'all'}
        testID="numbers_mode"
        onOpen={() => countInSession(ampEvents.STATISTIC_PHONES_TYPE)}
        onCancel={() => amplitudeEvent(ampEvents.STATISTIC_PHONES_TYPE_CANCEL)}
        onSelect={chooseMode}
      />
      <NumbersRow
        via={via}
        setVia={chooseNumbers}
        onOpen={() => countInSession(ampEvents.STATISTIC_PHONES_VIA)}
        reports={listReports}
      />
    </ShadowBlock>
  )
}
