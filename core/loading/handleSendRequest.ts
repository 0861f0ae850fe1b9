import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { requestTimeout } from '@/core/config/constants'
import { lacksInternet } from '@/core/exchange/lacksInternet'
import type { Failure } from '@/core/exchange/types'
import { SceneRouter } from '@/core/router'
import { ErrorAlert } from '@/core/router/alerts'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import { currentTexts } from '@/texts/table'
import { failures } from './failures'

interface Options {
  /** Name of the command, for the reports. */
  requestType?: string
  /** The user has closed the alert without trying again, or there was another alert already. */
  onGiveUp?: () => void
}

/** Takes over a command that has failed: shows the alert whose button tries again. */
export default async function handleSendRequest(
  retry: () => void,
  reason: Failure['reason'],
  { requestType: request, onGiveUp }: Options = {},
) {
  const report = { screen: SceneRouter.currentScene, type: failures[reason].type, request }
  let isTryingAgain = false
  const { icon, text } = failures[!isReached() && (await lacksInternet()) ? 'offline' : reason].alert
  void amplitudeCountedEvent(ampEvents.ERROR_POPUP, report)

  const alert = ErrorAlert({
    icon,
    text: currentTexts[text],
    buttonText: currentTexts.NO_NETWORK_BTN,
    buttonAction: async () => {
      isTryingAgain = true
      void amplitudeCountedEvent(ampEvents.ERROR_POPUP_REPEAT, report)
      SceneRouter.close(alert)
      if (await isOffline()) await handleSendRequest(retry, 'offline', { onGiveUp })
      else retry()
    },
    closeMethod: () => isTryingAgain || onGiveUp?.(),
  })
  if (!alert) onGiveUp?.()
}

/** The exchange has answered something else meanwhile. */
const isReached = () => !!store.getState().login.ws?.hasHeardSince?.(Date.now() - requestTimeout)

const isOffline = async () => (await network.check()).isConnected === false
