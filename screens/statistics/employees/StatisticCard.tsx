import { View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { WORKING_TIME } from '@/core/config/constants'
import type { DateRange } from '@/core/filters/historyFilters'
import {
  STATISTIC_EMPLOYEE_DIRECTION_ALL,
  STATISTIC_EMPLOYEE_DIRECTION_INCOMING,
  STATISTIC_EMPLOYEE_DIRECTION_OUTGOING,
  STATISTIC_EMPLOYEE_DURATION,
  type StatisticPeriod,
} from '@/core/filters/statisticFilters'
import { useAppSelector } from '@/core/store/store'
import { formatDate, statisticSecondsToMin } from '@/core/utils/dates'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { TouchableIcon } from '@/ui/icons/TouchableIcon'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { UniversalRowDouble } from '@/ui/rows/UniversalRowDouble'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { PopupTitle } from '@/ui/texts/PopupTitle'
import { periodName } from '../periods/PeriodRow'
import { findAverages, findFailedShare, findShares, type DayCounts } from './cardFigures'
import { directions } from './choices'
import { chooseWorkday } from './chooseWorkday'
import { talksOf, type EmployeeStatisticRow } from './employees'
import { SplitRow } from './SplitRow'

/** How a card names the talks of a direction, and its own reports. */
const totals = {
  [STATISTIC_EMPLOYEE_DIRECTION_ALL]: { title: 'STATISTIC_CARD_ALL', event: 'click_stat_all_card', place: 'sum' },
  [STATISTIC_EMPLOYEE_DIRECTION_INCOMING]: {
    title: 'STATISTIC_CARD_INCOMING',
    event: 'click_stat_in_card',
    place: 'success',
  },
  [STATISTIC_EMPLOYEE_DIRECTION_OUTGOING]: {
    title: 'STATISTIC_CARD_OUTGOING',
    event: 'click_stat_out_card',
    place: 'success',
  },
} as const

export interface StatisticCardProps {
  employee: EmployeeStatisticRow
  period: StatisticPeriod
  range: DateRange
  days: DayCounts
}

/** How one employee has dealt with calls. */
export function StatisticCard({ employee, period, range, days }: StatisticCardProps) {
  const texts = useTexts()
  const theme = useTheme()
  const { employeeDirection: direction, employeeType: measure } = useAppSelector(({ statistic }) => statistic)
  const workingTime = useAppSelector(({ settings }) => settings.workingTime)

  const talks = talksOf(employee, direction)
  const averages = findAverages(talks, measure, days, workingTime)
  const isFullTime = workingTime !== WORKING_TIME.EIGHT_HOURS_FIVE_DAY
  const [name, dates] = [periodName(period), formatDate([range.dateFrom, range.dateTo])]
  const { title, event, place } = totals[direction]
  /** The rows hold facts, not actions: a tap is only reported. */
  const tell = (row: string) => () => analyticsEvent(event, 'place', row)

  return (
    <View testID="employee_card">
      <PopupTitle
        leftIcon={{ name: 'manager' }}
        numberOfLines={1}
        rightIcon={
          <TouchableIcon
            name="more"
            size={30}
            accessibilityLabel={texts.WORKING_TIME_SELECT_TITLE}
            testID="workday"
            onPress={() => chooseWorkday(workingTime, theme)}
          />
        }
        analyticsEvent={tell('header')}
      >
        {employee.name}
      </PopupTitle>
      <HorisontalLine leftRightMargin />
      <UniversalRow
        leftIcon={{ name: 'calendar' }}
        leftText={name ? texts[name] : dates}
        leftSmallText={name && dates}
        analyticsEvent={tell('period')}
      />
      {direction === STATISTIC_EMPLOYEE_DIRECTION_OUTGOING && <Attempts employee={employee} tell={tell} />}
      <UniversalRow
        leftIcon={directions[direction].icon}
        leftText={texts[title]}
        rightText={measure === STATISTIC_EMPLOYEE_DURATION ? statisticSecondsToMin(talks.seconds) : `${talks.calls}`}
        rightTextWidth={100}
        testID="employee_total"
        analyticsEvent={tell(place)}
      />
      <Split employee={employee} tell={tell} />
      <HorisontalLine leftRightMargin />
      <UniversalRowDouble
        leftIcon={{ name: isFullTime ? 'full_time' : 'eight_hours' }}
        leftText={averages.perDay}
        leftSmallText={texts.STATISTIC_CARD_CALLSPERDAY}
        logOne={tell('sum_day')}
        rightIcon={{ name: 'hour' }}
        rightText={averages.perHour}
        rightSmallText={isFullTime ? texts.STATISTIC_CARD_CALLSPERHOUR : texts.STATISTIC_CARD_CALLSPERHOUR8}
        logTwo={tell('sum_hour')}
      />
      <UniversalRow
        leftText={texts.STATISTIC_CARD_AVERAGE}
        rightText={averages.duration}
        disableBottomLine
        analyticsEvent={tell('duration')}
      />
    </View>
  )
}

interface PartsProps {
  employee: EmployeeStatisticRow
  tell: (row: string) => () => void
}

/** Outgoing calls with those that nobody answered. */
function Attempts({ employee: { outgoing, failed }, tell }: PartsProps) {
  const texts = useTexts()
  return (
    <>
      <UniversalRow
        leftIcon={{ name: 'call_type_outgoing', color: 'OUTGOING' }}
        leftText={texts.STATISTIC_CALLS_DIRECTION_COUNT_OUTGOING}
        rightText={`${outgoing.calls + failed}`}
        disableBottomLine
        analyticsEvent={tell('sum')}
      />
      <SplitRow
        title={texts.STATISTIC_CARD_FAILED_ATTEMPTS}
        value={`${failed}`}
        share={findFailedShare(failed, outgoing.calls)}
        color="MISSED"
        onPress={tell('fail')}
      />
      <HorisontalLine large />
    </>
  )
}

/** All talks by direction, those of one direction by their length. */
function Split({ employee, tell }: PartsProps) {
  const texts = useTexts()
  const { employeeDirection: direction, employeeType } = useAppSelector(({ statistic }) => statistic)
  const isTime = employeeType === STATISTIC_EMPLOYEE_DURATION
  const write = isTime ? statisticSecondsToMin : String
  const { incoming, outgoing } = employee

  if (direction === STATISTIC_EMPLOYEE_DIRECTION_ALL) {
    const [one, other] = isTime ? [incoming.seconds, outgoing.seconds] : [incoming.calls, outgoing.calls]
    const [share, rest] = findShares(one, other)
    const [inTitle, outTitle] = [texts.STATISTIC_EMPTABLE_ALL_INCOMING, texts.STATISTIC_EMPTABLE_ALL_OUTGOING]
    return (
      <>
        <SplitRow title={inTitle} value={write(one)} share={share} color="INCOMING" onPress={tell('num_in')} />
        <SplitRow title={outTitle} value={write(other)} share={rest} color="OUTGOING" onPress={tell('num_out')} />
      </>
    )
  }

  const isIncoming = direction === STATISTIC_EMPLOYEE_DIRECTION_INCOMING
  const talks = isIncoming ? incoming : outgoing
  const color = isIncoming ? 'INCOMING' : 'OUTGOING'
  const [short, long] = isTime ? [talks.shortSeconds, talks.longSeconds] : [talks.short, talks.long]
  const [share, rest] = findShares(short, long)
  const [longTitle, shortTitle] = [texts.STATISTIC_EMPTABLE_MORE_MINUTES, texts.STATISTIC_EMPTABLE_LESS_MINUTES]
  return (
    <>
      <SplitRow title={longTitle} value={write(long)} share={rest} color={color} onPress={tell('from_min')} />
      <SplitRow title={shortTitle} value={write(short)} share={share} color={color} onPress={tell('up_to_min')} />
    </>
  )
}
