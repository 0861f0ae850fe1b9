import { TEMPLATES, type Template } from '@/core/config/constants'
import type { Failure } from '@/core/exchange/types'
import { useTexts } from '@/texts/useTexts'
import { NothingFound } from '@/ui/lists/NothingFound'
import { FailureView } from '@/ui/pages/FailureView'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { PullToRefresh } from '@/ui/pages/PullToRefresh'
import { Skeleton } from '@/ui/pages/Skeletons'
import { GradientComponent } from '@/ui/surfaces/GradientComponent'
import { OverFlowShadowView, ShadowBlock } from '@/ui/surfaces/ShadowBlock'

interface PageStateProps {
  template: Template
  failure?: Failure['reason']
  reload: () => void
}

/** Stands in the place of the calls while there are none. */
export function PageState({ template, failure, reload }: PageStateProps) {
  const texts = useTexts()
  // The filters above it stay in reach: it may be one of them that the exchange refuses.
  if (failure) return <FailureView isInList failure={failure} request="gethistory" onRetry={reload} />
  switch (template) {
    case TEMPLATES.LOADING:
      return <Loading />
    case TEMPLATES.NO_SEARCH:
      return <NothingFound />
    case TEMPLATES.NO_FILTER:
      return <NothingFound title={texts.NO_CALLS} text={texts.NO_CALLS_FOR_PERIOD} topPadding={-25} />
    default:
      return <NothingFound title={texts.NO_CALLS} topPadding={-25} />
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
