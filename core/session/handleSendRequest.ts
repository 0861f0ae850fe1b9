import { ErrorAlert } from '@/core/alerts'
import { ampEvents } from '@/core/analytics/ampEvents'
import { ampErrorTypes, amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { SceneRouter } from '@/core/router'
import { network } from '@/platform/network'
import { currentTexts } from '@/texts/table'
import { lacksInternet } from './lacksInternet'
import type { Failure } from './types'

const failures = {
  isInternetError: {
    textKey: 'ERROR_NO_NETINFO',
    icon: { name: 'internet', addition: 'error' },
    type: ampErrorTypes.NO_INTERNET,
  },
  isTimeoutError: {
    textKey: 'NO_SERVER_TEXT',
    icon: { name: 'server', addition: 'error' },
    type: ampErrorTypes.NO_SERVER,
  },
  isRequestError: {
    textKey: 'NO_SERVER_TEXT',
    icon: { name: 'cross_big', color: 'ERROR' },
    type: ampErrorTypes.SMTH_WRONG,
  },
} as const

export type FailureKind = keyof typeof failures

/** What to call the failure of an `ask`. */
export const failureKinds: Record<Failure['reason'], FailureKind> = {
  offline: 'isInternetError',
  timeout: 'isTimeoutError',
  refused: 'isRequestError',
}

interface Options {
  /** Name of the command, for the reports. */
  requestType?: string
  /** The user has closed the alert without trying again, or there was another alert already. */
  onGiveUp?: () => void
}

/** Takes over a command that has failed: shows the alert whose button tries again. */
export default async function handleSendRequest(
  retry: () => void,
  kind: FailureKind,
  { requestType: request, onGiveUp }: Options = {},
) {
  const report = { screen: SceneRouter.currentScene, type: failures[kind].type, request }
  let isTryingAgain = false
  const { textKey, icon } = failures[(await lacksInternet()) ? 'isInternetError' : kind]
  void amplitudeCountedEvent(ampEvents.ERROR_POPUP, report)

  const alert = ErrorAlert({
    icon,
    text: currentTexts[textKey],
    buttonText: currentTexts.NO_NETWORK_BTN,
    buttonAction: async () => {
      isTryingAgain = true
      void amplitudeCountedEvent(ampEvents.ERROR_POPUP_REPEAT, report)
      SceneRouter.close(alert)
      if (await isOffline()) await handleSendRequest(retry, 'isInternetError', { onGiveUp })
      else retry()
    },
    closeMethod: () => isTryingAgain || onGiveUp?.(),
  })
  if (!alert) onGiveUp?.()
}

const isOffline = async () => (await network.check()).isConnected === false
