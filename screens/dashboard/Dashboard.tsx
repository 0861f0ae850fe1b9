import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { SceneRouter, type SceneProps } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { isIos } from '@/platform/look'
import { quietly } from '@/platform/quietly'
import { currentTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { FailureView } from '@/ui/pages/FailureView'
import { SpaceForMainHeaderWithoutStatus } from '@/ui/pages/Layout'
import { MainHeader } from '@/ui/pages/MainHeader'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { PullToRefresh } from '@/ui/pages/PullToRefresh'
import { useHeaderPadding } from '@/ui/useScreenSize'
import { Loading } from './Loading'
import { SvgButton } from './SvgButton'
import { Today } from './Today'
import { useCallsOfToday } from './useCallsOfToday'

/** The first tab: how much the company has called today. */
export function Dashboard({ sceneAction }: SceneProps['dashboard']) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const paddingTop = useHeaderPadding()
  const gift = useAppSelector(state => state.login.NYStatisticsUrl2022)
  const { data, failure, isLoading, reload } = useCallsOfToday(sceneAction)
  useStartUp()

  useOpened('Dashboard', ampEvents.DASHBOARD_OPEN, sceneAction)

  useEffect(() => {
    if (gift) amplitudeEvent(ampEvents.NY_2022_STATISTICS_BUTTON_SHOW)
  }, [gift])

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
        withScrollView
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
          <MainHeader large withoutTopPadding title={texts.DASHBOARD} rightIcon={gift && <View style={fixed.gift} />} />
          {gift && data && !isLoading && <Gift url={gift} />}
        </View>
        {isLoading || !data ? <Loading /> : <Today {...data} />}
      </ScrollView>
    </View>
  )
}

/** Leads to the page with the company's year. */
const Gift = ({ url }: { url: string }) => (
  <SvgButton
    url={url}
    onOpenEvent={ampEvents.NY_2022_STATISTICS_BUTTON}
    positionTop={-30}
    positionRight={16}
    accessibilityLabel={currentTexts.STATISTICS}
  />
)

/** What waits for the user opens by itself, once for each time that the dashboard is built. */
function useStartUp() {
  const { id = '' } = useScene()
  useEffect(
    () =>
      quietly(async () => {
        const { startUp } = await import('./start/startUp')
        await startUp(() => SceneRouter.isOnTop(id))
      }),
    [id],
  )
}

/** Keeps the title clear of the present. */
const fixed = StyleSheet.create({ gift: { width: 90 } })

const makeStyles = ({ colors }: Theme) => StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.BACKGROUND } })
