import { ErrorAlert } from '@/core/alerts'
import { ampEvents } from '@/core/analytics/ampEvents'
import { ampErrorTypes, amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { SceneRouter, type SceneKey } from '@/core/router'
import { network } from '@/platform/network'
import { currentTexts } from '@/texts/table'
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

/**
 * Takes over a command that has failed: shows the alert whose button tries again.
 * Without a kind of failure it is that second try, with a waiting popup unless the caller shows its own.
 */
export default function handleSendRequest<Result>(
  retry: () => Result,
  kind?: FailureKind,
  isQuiet = false,
  options: Options = {},
): Result | undefined {
  if (kind) {
    void showFailure(retry, kind, isQuiet, options)
    return undefined
  }
  closeCurrent('popupLogin')
  if (!isQuiet) SceneRouter.open('popupWaiting', { text: currentTexts.WAIT })
  return retry()
}

async function showFailure(retry: () => unknown, kind: FailureKind, isQuiet: boolean, options: Options) {
  const { requestType: request, onGiveUp } = options
  const report = { screen: SceneRouter.currentScene, type: failures[kind].type, request }
  let isTryingAgain = false
  closeCurrent('popupWaiting')
  const { textKey, icon } = failures[(await isOffline()) ? 'isInternetError' : kind]
  void amplitudeCountedEvent(ampEvents.ERROR_POPUP, report)

  const alert = ErrorAlert({
    icon,
    text: currentTexts[textKey],
    buttonText: currentTexts.NO_NETWORK_BTN,
    buttonAction: async () => {
      isTryingAgain = true
      void amplitudeCountedEvent(ampEvents.ERROR_POPUP_REPEAT, report)
      SceneRouter.close(alert)
      handleSendRequest(retry, (await isOffline()) ? 'isInternetError' : undefined, isQuiet, { onGiveUp })
    },
    closeMethod: () => isTryingAgain || onGiveUp?.(),
  })
  if (!alert) onGiveUp?.()
}

const isOffline = async () => (await network.check()).isConnected === false

function closeCurrent(key: SceneKey) {
  if (SceneRouter.currentScene === key) SceneRouter.pop()
}
