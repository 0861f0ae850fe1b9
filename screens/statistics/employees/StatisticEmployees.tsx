import { useCallback, useMemo, type ReactElement } from 'react'
import { View } from 'react-native'
import { STATISTIC_EMPLOYEE_DURATION, type EmployeeMeasure } from '@/core/filters/statisticFilters'
import type { StatisticEmployeeData } from '@/core/requests/statistics'
import { useAppSelector } from '@/core/store/store'
import { useDomain } from '@/core/store/useDomain'
import { statisticSecondsToMin } from '@/core/utils/dates'
import { useTexts } from '@/texts/useTexts'
import { List } from '@/ui/lists/List'
import { NothingFound } from '@/ui/lists/NothingFound'
import { FailureView } from '@/ui/pages/FailureView'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { LoadingAccounts } from '../Placeholders'
import type { Figures } from '../useStatistics'
import { VALUE_WIDTH } from '../valueWidth'
import { EmployeeFilters } from './EmployeeFilters'
import { EmployeeRow } from './EmployeeRow'
import { rankEmployees, readEmployees, summarize, type RankedEmployee } from './employees'
import { openEmployeeCard } from './openEmployeeCard'

interface StatisticEmployeesProps {
  /** The title of the tab and the way to its other views. */
  heading: ReactElement
  figures: Figures<StatisticEmployeeData>
}

/** The employees by their successful calls, or by the time that they have talked. */
export function StatisticEmployees({ heading, figures }: StatisticEmployeesProps) {
  const { reply, range, isLoading, failure, refresh } = figures
  const texts = useTexts()
  const domain = useDomain()
  const { employeeDirection: direction, employeeType: measure } = useAppSelector(({ statistic }) => statistic)

  const employees = useMemo(() => readEmployees(isLoading ? undefined : reply, texts.OTHER), [isLoading, reply, texts])
  const ranked = useMemo(() => rankEmployees(employees, direction, measure), [employees, direction, measure])
  const openCard = useCallback((login: string) => openEmployeeCard(ranked, login, range), [ranked, range])

  return (
    <List
      testID="statistic_employees"
      data={ranked}
      keyOf={({ employee }) => employee.login}
      renderRow={({ employee, value }) => (
        <EmployeeRow employee={employee} value={write(value, measure)} domain={domain} onPress={openCard} />
      )}
      extraData={[measure, openCard]}
      onRefresh={refresh}
      header={
        <>
          {heading}
          <EmployeeFilters range={range} />
          {isLoading && <LoadingAccounts withoutFilter />}
          {!isLoading && failure && (
            <FailureView isInList failure={failure.reason} request="getstat" onRetry={refresh} />
          )}
          {!isLoading && !failure && !ranked.length && (
            <NothingFound title={texts.NO_CALLS} text={texts.NO_CALLS_FOR_PERIOD} topPadding={-70} />
          )}
          {ranked.length > 0 && <SummaryRow ranked={ranked} measure={measure} />}
        </>
      }
      footer={<View style={{ height: 20 }} />}
    />
  )
}

const write = (value: number, measure: EmployeeMeasure) =>
  measure === STATISTIC_EMPLOYEE_DURATION ? statisticSecondsToMin(value) : String(value)

/** The whole company and its average employee, in line with the figures below. */
function SummaryRow({ ranked, measure }: { ranked: readonly RankedEmployee[]; measure: EmployeeMeasure }) {
  const texts = useTexts()
  const { total, average } = summarize(ranked)
  return (
    <View>
      <HorisontalLine leftRightMargin />
      <UniversalRow
        testID="all_employees"
        leftImageSpacer
        leftText={texts.ALL_EMPLOYEE}
        leftSmallText={texts.DASHBOARD_ALL_EMPLOYEE_AVERAGE}
        rightText={write(total, measure)}
        rightSmallText={average === undefined ? '0' : write(average, measure)}
        rightTextWidth={VALUE_WIDTH}
        rightIcon={{ name: 'angle_right', color: 'transparent' }}
      />
    </View>
  )
}
