import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { STATISTIC_CALLS_DIRECTION_ALL, type CallsDirection } from '@/core/filters/statisticFilters'
import { useBack } from '@/core/router/scene'
import { setStatisticType } from '@/core/store/boundActions'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { FailureView } from '@/ui/pages/FailureView'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { TabHeading } from '@/ui/pages/TabHeading'
import { useHeaderPadding } from '@/ui/useScreenSize'
import { CallsView } from './calls/CallsView'
import { StatisticEmployees } from './employees/StatisticEmployees'
import { NotAvailable } from './NotAvailable'
import { StatisticPhones } from './numbers/StatisticPhones'
import { LoadingAccounts, LoadingCalls } from './Placeholders'
import { useStatistics } from './useStatistics'
import { listAllowedViews, reportOpened, viewTitles } from './views'

export interface StatisticsProps {
  /** When the user came to the tab. */
  sceneAction?: number
}

/** How the company handles its calls: over time, by employee, by number. */
export function Statistics({ sceneAction }: StatisticsProps) {
  const texts = useTexts()
  const headerPadding = useHeaderPadding()
  const [allowed] = useState(listAllowedViews)
  const chosen = useAppSelector(({ statistic }) => statistic.statisticType)
  const shown = allowed.includes(chosen) ? chosen : (allowed[0] ?? chosen)
  const { statisticAvialiable, statisticAvialiableData } = useAppSelector(({ sessionStatistic }) => sessionStatistic)
  const [direction, setDirection] = useState<CallsDirection>(STATISTIC_CALLS_DIRECTION_ALL)
  const { read, plan, failure, isFirst, isLoading, reload, refresh } = useStatistics(allowed, shown)

  useBack(() => true)
  useEffect(() => {
    if (sceneAction) reportOpened(shown)
  }, [sceneAction, shown])

  // The first call may have been made meanwhile.
  const lookAgain = useEffectEvent(() => !statisticAvialiableData && reload())
  useEffect(() => void lookAgain(), [sceneAction])

  const views = allowed.map(view => ({ key: view, title: texts[viewTitles[view]], testID: `statistic_${view}` }))
  const heading = <TabHeading title={texts.STATISTICS} views={views} shown={shown} onChoose={setStatisticType} />

  function findContent() {
    const hasViews = !isFirst && statisticAvialiable && statisticAvialiableData
    if (failure && !hasViews) {
      return <FailureView failure={failure.reason} request="moresettings" onRetry={() => refresh(shown)} />
    }
    if (isFirst) {
      return (
        <ScrollView>
          {heading}
          {shown === 'CALLS' ? <LoadingCalls /> : <LoadingAccounts />}
        </ScrollView>
      )
    }
    if (!statisticAvialiable) {
      return <NotAvailable plan={plan} refreshing={isLoading} onRefresh={() => refresh(shown)} />
    }
    if (!statisticAvialiableData) {
      return (
        <NoContentScreen
          withScrollView
          icon={{ name: 'statistics_big' }}
          pageTitle={texts.STATISTIC_EMPTY_TITLE}
          mainText={texts.STATISTIC_EMPTY_TEXT}
        />
      )
    }
    switch (shown) {
      case 'CALLS':
        return <CallsView heading={heading} figures={read(shown)} direction={direction} onDirection={setDirection} />
      case 'EMPLOYEE':
        return <StatisticEmployees heading={heading} figures={read(shown)} />
      case 'PHONES':
        return <StatisticPhones heading={heading} figures={read(shown)} />
    }
  }

  return <View style={[styles.tab, { paddingTop: headerPadding }]}>{findContent()}</View>
}

const styles = StyleSheet.create({ tab: { flex: 1 } })
