/*
 * Shows one employee's row with the number of calls, and under it a bar comparing incoming with
 * outgoing. `countDuration` picks the pair of numbers and the function that prints them together,
 * so the bar, its figures and its percentages measure the same thing. The row's small text gives
 * the number of calls in both modes.
 */
import { StyleSheet, View } from 'react-native'
import { getAvatar, splitAccount } from '@/core/exchange/accountAddress'
import { statisticSecondsToMin } from '@/core/utils/dates'
import { russianDeclension } from '@/core/utils/format'
import { formatNumber } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { UniversalRow } from '../rows/UniversalRow'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { LeftRightPercentLine } from './LeftRightPercentLine'

/** Whether calls are compared, or the time talked. */
export const DASHBOARD_COUNT = 'DASHBOARD_COUNT'
export const DASHBOARD_DURATION = 'DASHBOARD_DURATION'

interface StatisticEmployeeBlockProps {
  userName: string
  incomingCount: number
  outgoingCount: number
  /** In seconds. */
  incomingDuration: number
  outgoingDuration: number
  /**
   * Anything but DASHBOARD_COUNT is treated as duration.
   */
  countDuration: typeof DASHBOARD_COUNT | typeof DASHBOARD_DURATION
  /** Anybody's of the company, and the employee's own. */
  account: string
  userAccount?: string
  disableTopLine?: boolean
  onPress?: () => void
}

/** An employee, and how incoming and outgoing calls share the time. */
export function StatisticEmployeeBlock(props: StatisticEmployeeBlockProps) {
  // The empty default lets `userAccount` be split like any other string when an employee has none.
  const { userName, incomingCount, outgoingCount, countDuration, account, userAccount = '', onPress } = props
  const texts = useTexts()
  const { colors } = useTheme()
  const styles = useStyles(makeStyles)
  // Taken from the counts even when durations are compared, as the small text speaks of calls.
  const calls = incomingCount + outgoingCount
  const isCount = countDuration === DASHBOARD_COUNT
  // Incoming is on the left, outgoing on the right; the titles and colours below follow the same
  // order.
  const [left, right] = isCount ? [incomingCount, outgoingCount] : [props.incomingDuration, props.outgoingDuration]
  // Holds the function itself, called below for each side, so both are printed in the same form.
  const write = isCount ? formatNumber : statisticSecondsToMin
  // The right percentage is 100 minus this one, so the two always add up: 1 and 2 give 33 and 67,
  // where rounding may otherwise miss 100. If both values are 0, each percentage is 0, which
  // avoids a division by zero and makes the line print none.
  const leftPercent = left + right > 0 ? Math.round((100 * left) / (left + right)) : 0

  // The picture's address is put together from two accounts: the user part of the employee's own
  // and the domain of `account`, or an empty string if that has no domain.
  return (
    <>
      {!props.disableTopLine && <HorisontalLine large leftRightMargin />}
      <UniversalRow
        leftText={userName}
        leftSmallText={`${calls} ${russianDeclension(texts.callsTitle, calls)}`}
        leftImageUrl={getAvatar(splitAccount(userAccount).user, splitAccount(account).domain ?? '')}
        rightIcon={{ name: 'angle_right', color: 'MIST10' }}
        disableBottomLine
        onPress={onPress}
      />
      <View style={styles.shares}>
        <LeftRightPercentLine
          leftTitle={texts.STATISTIC_CARD_INCOMING}
          rightTitle={texts.STATISTIC_CARD_OUTGOING}
          leftColor={colors.INCOMING}
          rightColor={colors.OUTGOING}
          leftValue={left}
          rightValue={right}
          leftPercent={leftPercent}
          rightPercent={left + right > 0 ? 100 - leftPercent : 0}
          leftValueFormatted={write(left)}
          rightValueFormatted={write(right)}
        />
      </View>
    </>
  )
}

/**
 * The bar has side paddings of its own because it stands outside the row and gets none from it.
 */
const makeStyles = ({ constants, StatisticEmployeeBlock: theme }: Theme) =>
  StyleSheet.create({
    shares: {
      paddingTop: theme.percentPaddingTop,
      paddingBottom: 19,
      paddingLeft: theme.percentPaddingLeft,
      paddingRight: constants.containerPadding,
    },
  })
