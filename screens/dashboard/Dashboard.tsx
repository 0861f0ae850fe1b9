import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import type { SceneProps } from '@/core/router'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { FailureView } from '@/ui/FailureView'
import { SpaceForMainHeaderWithoutStatus } from '@/ui/Layout'
import { MainHeader } from '@/ui/MainHeader'
import { NoContentScreen } from '@/ui/NoContentScreen'
import { PullToRefresh } from '@/ui/PullToRefresh'
import { useHeaderPadding } from '@/ui/useScreenSize'
import { Loading } from './Loading'
import { Today } from './Today'
import { useCallsOfToday } from './useCallsOfToday'

/** The first tab: how much the company has called today. */
export function Dashboard({ sceneAction }: SceneProps['dashboard']) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const paddingTop = useHeaderPadding()
  const { data, failure, isLoading, reload } = useCallsOfToday(sceneAction)

  useEffect(() => {
    logContentView('Dashboard')
    amplitudeEvent(ampEvents.DASHBOARD_OPEN)
  }, [sceneAction])

  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'Dashboard')
    reload()
  }

  if (failure && failure.reason !== 'refused') {
    return <FailureView failure={failure.reason} request="historyexists" onRetry={refresh} />
  }
  if (!isLoading && !data?.hasHistory) {
    return (
      <NoContentScreen
        icon={{ name: 'summary_big' }}
        pageTitle={texts.DASHBOARD}
        mainText={texts.DASHBOARD_EMPTY_TEXT}
      />
    )
  }
  return (
    <View style={[styles.screen, { paddingTop }]}>
      <ScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}>
        <View>
          <SpaceForMainHeaderWithoutStatus addHeight={isIos ? 22 : 20} />
          <MainHeader large withoutTopPadding title={texts.DASHBOARD} />
        </View>
        {isLoading || !data ? <Loading /> : <Today {...data} />}
      </ScrollView>
    </View>
  )
}

const makeStyles = ({ colors }: Theme) => StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.BACKGROUND } })
