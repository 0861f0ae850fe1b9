import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { userAccess, userAccessStatistic } from '@/core/access/access'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { dashboardDateFormat } from '@/ui/lists/dayTitles'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { GradientHeader } from '@/ui/texts/GradientHeader'
import type { CallsOfToday } from './callsOfToday'
import { CircularChart } from './chart/CircularChart'
import { NoCalls } from './NoCalls'
import { gotoHistory, gotoStatistic, openCallsOfToday } from './ways'

/** The day's figures, and the ways to what lies behind them. */
export function Today({ counts, loadedAt }: CallsOfToday) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const [canSeeStatistics] = useState(() => userAccessStatistic(userAccess()))

  return (
    <>
      <GradientHeader paddingTop={0} paddingBottom={1} text={dashboardDateFormat(loadedAt)} />
      <ShadowBlock>
        {counts ? <CircularChart counts={counts} onPress={kind => openCallsOfToday(kind, counts)} /> : <NoCalls />}
      </ShadowBlock>
      <View style={styles.rows}>
        <HorisontalLine leftRightMargin />
        <UniversalRow
          testID="week_calls"
          leftText={texts.DASHBOARD_ALL_CALLS}
          leftIcon={{ name: 'history' }}
          rightIcon={angle}
          disableBottomLine
          onPress={gotoHistory}
        />
        <HorisontalLine leftRightMargin />
        {canSeeStatistics && (
          <UniversalRow
            testID="week_statistics"
            leftText={texts.DASHBOARD_ALL_EMPLOYEE}
            leftIcon={{ name: 'statistics' }}
            rightIcon={angle}
            disableBottomLine
            onPress={gotoStatistic}
          />
        )}
      </View>
    </>
  )
}

const angle = { name: 'angle_right', color: 'MIST10', size: 30 } as const

const makeStyles = ({ constants }: Theme) => StyleSheet.create({ rows: { paddingVertical: constants.contentPadding } })
