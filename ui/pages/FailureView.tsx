import { useEffect } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import type { Failure } from '@/core/exchange/types'
import { failures } from '@/core/loading/failures'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { NoContentScreen } from './NoContentScreen'

type Reason = Failure['reason']

interface FailureViewProps {
  /** Why there is nothing to show. Without a connection it is always told as that. */
  failure: Reason
  onRetry?: () => void
  /** The command that has failed, for the reports; without it there are none. */
  request?: string
  /** It stands below other content that scrolls with it. */
  isInList?: boolean
}

/** Takes the place of what couldn't be loaded, and offers to try again. */
export function FailureView({ failure, onRetry, request, isInList = false }: FailureViewProps) {
  const texts = useTexts()
  const isConnected = useAppSelector(state => state.network.isConnected)
  const reason = isConnected ? failure : 'offline'
  const { title, text, icon, view } = failures[reason].page

  useEffect(() => {
    if (view) logContentView(view)
    if (request) report(reason, request, ampEvents.ERROR_SCREEN, 'requestTimeout')
  }, [view, reason, request])

  function tryAgain() {
    if (request) report(reason, request, ampEvents.ERROR_SCREEN_REPEAT, 'repeat_after_timeout')
    onRetry?.()
  }
  return (
    <NoContentScreen
      isAlert
      withScrollView={!isInList}
      isInList={isInList}
      icon={icon}
      pageTitle={texts[title]}
      mainText={texts[text]}
      button={{ title: texts.NO_NETWORK_BTN, onPress: tryAgain, testID: 'try_again' }}
    />
  )
}

function report(reason: Reason, request: string, event: string, timeoutEvent: string) {
  const screen = SceneRouter.currentScene
  if (reason === 'timeout') analyticsEvent(timeoutEvent, { screen, request })
  void amplitudeCountedEvent(event, { screen, type: failures[reason].type, request })
}
