import { useEffect } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { ampErrorTypes, amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { TEMPLATES, type Template } from '@/core/config/constants'
import { useTexts } from '@/texts/useTexts'
import { GradientComponent } from '@/ui/GradientComponent'
import { NoContentScreen } from '@/ui/NoContentScreen'
import { PullToRefresh } from '@/ui/PullToRefresh'
import { NothingFound } from '@/ui/NothingFound'
import { OverFlowShadowView, ShadowBlock } from '@/ui/ShadowBlock'
import { Skeleton } from '@/ui/Skeletons'

/** Stands in the place of the calls while there are none. */
export function PageState({ template, reload }: { template: Template; reload: () => void }) {
  const texts = useTexts()
  switch (template) {
    case TEMPLATES.LOADING:
      return <Loading />
    case TEMPLATES.NO_SEARCH:
      return <NothingFound />
    case TEMPLATES.NO_FILTER:
      return <NothingFound title={texts.NO_CALLS} text={texts.NO_CALLS_FOR_PERIOD} topPadding={-25} />
    case TEMPLATES.NO_DATA:
      return <NothingFound title={texts.NO_CALLS} topPadding={-25} />
    default:
      return <Failed isOffline={template === TEMPLATES.NO_NETWORK} reload={reload} />
  }
}

/** Fills the tab of a company that has never made a call. It can be pulled to look again. */
export function NoHistory({ onRefresh }: { onRefresh?: () => void }) {
  const texts = useTexts()
  return (
    <NoContentScreen
      withScrollView
      refreshControlForScroll={onRefresh && <PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      icon={{ name: 'history_big' }}
      pageTitle={texts.HISTORY_NO_DATA_TITLE}
      mainText={texts.HISTORY_NO_DATA_TEXT}
    />
  )
}

/** The shapes of the filter bar and of the first calls. */
function Loading() {
  return (
    <Skeleton>
      <ShadowBlock>
        <OverFlowShadowView>
          <GradientComponent name="rows" type="twoLine" />
          <GradientComponent name="rows" type="oneLineAvatar" disableHorisontalLine />
        </OverFlowShadowView>
      </ShadowBlock>
      <GradientComponent name="titles" type="oneLineWithPadding" />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
    </Skeleton>
  )
}

/** The filters above it stay in reach: it may be one of them that the exchange refuses. */
function Failed({ isOffline, reload }: { isOffline: boolean; reload: () => void }) {
  const texts = useTexts()
  useEffect(() => reportFailure('requestTimeout', ampEvents.ERROR_SCREEN, isOffline), [isOffline])

  function tryAgain() {
    reportFailure('repeat_after_timeout', ampEvents.ERROR_SCREEN_REPEAT, isOffline)
    reload()
  }
  return (
    <NothingFound
      icon={{ name: isOffline ? 'internet' : 'server' }}
      title={isOffline ? texts.NO_NETWORK_TITLE : texts.NO_SERVER_TITLE}
      text={isOffline ? texts.NO_NETWORK_TEXT : texts.NO_SERVER_TEXT}
      button={{ text: texts.NO_NETWORK_BTN, onPress: tryAgain, testID: 'history_try_again' }}
      topPadding={-130}
    />
  )
}

function reportFailure(timeoutEvent: string, event: string, isOffline: boolean) {
  const report = { screen: 'history', request: 'gethistory' }
  if (!isOffline) analyticsEvent(timeoutEvent, report)
  void amplitudeCountedEvent(event, {
    ...report,
    type: isOffline ? ampErrorTypes.NO_INTERNET : ampErrorTypes.NO_SERVER,
  })
}
