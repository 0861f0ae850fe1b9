import type { DateRange } from '@/core/filters/historyFilters'
import {
  STATISTIC_EMPLOYEE_CUSTOM_PERIOD,
  STATISTIC_EMPLOYEE_LASTMONTH,
  STATISTIC_EMPLOYEE_LASTWEEK,
  STATISTIC_EMPLOYEE_MONTH,
  STATISTIC_EMPLOYEE_TODAY,
  STATISTIC_EMPLOYEE_WEEK,
  STATISTIC_EMPLOYEE_YESETERDAY,
  type StatisticPeriod,
} from '@/core/filters/statisticFilters'
import { formatDate } from '@/core/utils/dates'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { SelectRow } from '@/ui/rows/SelectRow'

/** How the list names a period, and how it is named once it is chosen. */
const periods: [period: StatisticPeriod, listed: TextKey, chosen: TextKey][] = [
  [STATISTIC_EMPLOYEE_TODAY, 'STATISTIC_FILTER_TODAY', 'STATISTIC_CARD_TODAY'],
  [STATISTIC_EMPLOYEE_YESETERDAY, 'STATISTIC_FILTER_YESTERDAY', 'STATISTIC_CARD_YESTERDAY'],
  [STATISTIC_EMPLOYEE_WEEK, 'STATISTIC_FILTER_THISWEEK', 'STATISTIC_CARD_THISWEEK'],
  [STATISTIC_EMPLOYEE_LASTWEEK, 'STATISTIC_FILTER_LASTWEEK', 'STATISTIC_CARD_LASTWEEK'],
  [STATISTIC_EMPLOYEE_MONTH, 'STATISTIC_FILTER_THISMONTH', 'STATISTIC_CARD_THISMONTH'],
  [STATISTIC_EMPLOYEE_LASTMONTH, 'STATISTIC_FILTER_LASTMONTH', 'STATISTIC_CARD_LASTMONTH'],
]

/** The name of a period; chosen days have none. */
export const periodName = (period: StatisticPeriod) => periods.find(([key]) => key === period)?.[2]

const LINK = `${STATISTIC_EMPLOYEE_CUSTOM_PERIOD}_link`

interface PeriodRowProps {
  period: StatisticPeriod
  /** The days that it means. */
  range: DateRange
  onChoose: (period: StatisticPeriod) => void
  /** The user wants to choose the days himself. */
  onCustom: () => void
  onOpen: () => void
  onCancel: () => void
  disableBottomLine?: boolean
}

/** The days that are counted. Chosen ones are listed, by their dates, only while they are the period. */
export function PeriodRow({ period, range, onChoose, onCustom, ...row }: PeriodRowProps) {
  const texts = useTexts()
  const dates = formatDate([range.dateFrom, range.dateTo])
  const isCustom = period === STATISTIC_EMPLOYEE_CUSTOM_PERIOD
  return (
    <SelectRow
      {...row}
      items={[
        ...periods.map(([key, listed]) => ({ key, text: texts[listed] })),
        ...(isCustom ? [{ key: period, text: dates }] : []),
        { key: LINK, text: texts.STATISTIC_EMP_FILTER_CUSTOM, onPress: onCustom },
      ]}
      selectedKey={period}
      value={texts[periodName(period) ?? 'STATISTIC_EMP_FILTER_CUSTOM']}
      leftSmallText={dates}
      testID="statistic_period"
      onSelect={key => onChoose(key as StatisticPeriod)}
    />
  )
}
