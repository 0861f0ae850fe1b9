import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { DateRange } from '@/core/filters/historyFilters'
import { getFromToDateInterval } from '@/core/filters/periods'
import {
  selectDirectionKey,
  selectIntervalState,
  selectTypeState,
  STATISTIC_EMPLOYEE_QUANTITY,
  type EmployeeDirection,
  type EmployeeMeasure,
  type StatisticPeriod,
} from '@/core/filters/statisticFilters'
import { SceneRouter } from '@/core/router'
import { setEmployeeDirection, setEmployeeInterval, setEmployeeType } from '@/core/store/boundActions'
import { useAppSelector } from '@/core/store/store'
import { keysOf } from '@/core/utils/collections'
import { useTexts } from '@/texts/useTexts'
import { SelectRow } from '@/ui/rows/SelectRow'
import { ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { PeriodRow } from '../periods/PeriodRow'
import { directions, measures } from './choices'

function chooseDirection(direction: EmployeeDirection) {
  const word = selectDirectionKey[direction]
  analyticsEvent('f_staff_stat_type', 'call_type', word)
  amplitudeEvent(ampEvents.STATISTIC_STAFF_CALL_TYPE, { call_type: word })
  setEmployeeDirection(direction)
}

function chooseMeasure(measure: EmployeeMeasure) {
  analyticsEvent('f_staff_stat_comp', 'kind', selectTypeState[measure])
  const type = measure === STATISTIC_EMPLOYEE_QUANTITY ? 'amount' : 'duration'
  amplitudeEvent(ampEvents.STATISTIC_STAFF_INTERVAL, { type })
  setEmployeeType(measure)
}

function choosePeriod(period: StatisticPeriod) {
  const word = selectIntervalState[period]
  analyticsEvent('f_staff_stat_period', 'period', word)
  amplitudeEvent(ampEvents.STATISTIC_STAFF_PERIOD, { period: word })
  setEmployeeInterval({ ...getFromToDateInterval(period), period })
}

function openCalendar() {
  amplitudeEvent(ampEvents.STATISTIC_STAFF_PERIOD, { period: 'custom' })
  SceneRouter.open('statisticEmployeesCalendar')
}

/** Whom the ranking compares by what, and for which days. */
export function EmployeeFilters({ range }: { range: DateRange }) {
  const texts = useTexts()
  const { employeeDirection, employeeType, employeeInterval } = useAppSelector(({ statistic }) => statistic)
  return (
    <ShadowBlock paddingBottom={20}>
      <SelectRow
        items={keysOf(directions).map(key => ({ ...directions[key], key, text: texts[directions[key].text] }))}
        selectedKey={employeeDirection}
        leftIcon={directions[employeeDirection].icon}
        testID="employee_direction"
        onOpen={() => analyticsEvent('f_staff_stat_type_open')}
        onCancel={() => analyticsEvent('f_staff_stat_type_cancel')}
        onSelect={chooseDirection}
      />
      <SelectRow
        items={keysOf(measures).map(key => ({ key, text: texts[measures[key]] }))}
        selectedKey={employeeType}
        testID="employee_measure"
        onOpen={() => analyticsEvent('f_staff_stat_comp_open')}
        onCancel={() => analyticsEvent('f_staff_stat_comp_cancel')}
        onSelect={chooseMeasure}
      />
      <PeriodRow
        period={employeeInterval.period}
        range={range}
        disableBottomLine
        onOpen={() => analyticsEvent('f_staff_stat_period_open')}
        onCancel={() => analyticsEvent('f_staff_stat_period_cancel')}
        onChoose={choosePeriod}
        onCustom={openCalendar}
      />
    </ShadowBlock>
  )
}
