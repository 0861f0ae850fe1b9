import { ampEvents } from '@/core/analytics/ampEvents'
import { ampErrorTypes, amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { ADDITION_ICONS, PARTNER, SUPPORT_MANAGER } from '@/core/config/constants'
import { areCredentialsRefused, FORBIDDEN } from '@/core/exchange/refusals'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { formatPhone } from '@/core/utils/patterns'
import { openLink } from '@/platform/links'
import { currentTexts } from '@/texts/table'

/** The form itself tells these, all in the same words: nobody learns here which logins exist. */
export const isRefusal = (error: string | null | undefined) => areCredentialsRefused(error) || error === FORBIDDEN

/** Tells in a popup why the exchange let nobody in. */
export function tellFailure(error: string, telnum: string | undefined, retry: () => void) {
  if (error === 'BLOCKER') tellBlocked(telnum)
  else if (!isRefusal(error)) tellUnknown(retry)
}

function tellBlocked(telnum: string | undefined) {
  const isHelped = telnum && ['harvik', 'sorvenet'].includes(PARTNER)
  void tell({
    scene: 'popupLogin',
    text: currentTexts.LOGIN_ENTER_BLOCKED,
    icon: { name: 'sign_in', addition: ADDITION_ICONS.ERROR },
    action: isHelped
      ? { title: SUPPORT_MANAGER, method: () => void openLink(`tel:${formatPhone(telnum)}`) }
      : undefined,
  })
}

function tellUnknown(retry: () => void) {
  const report = { screen: SceneRouter.currentScene, type: ampErrorTypes.SMTH_WRONG }
  void amplitudeCountedEvent(ampEvents.ERROR_POPUP, report)
  void tell({
    scene: 'popupLogin',
    text: currentTexts.WARNING_TEXT,
    icon: { name: 'cross_big' },
    action: {
      title: currentTexts.NO_NETWORK_BTN,
      method() {
        void amplitudeCountedEvent(ampEvents.ERROR_POPUP_REPEAT, report)
        retry()
      },
    },
  })
}

/** The exchange takes no calls from the address that this device has. */
export const tellBlockedAddress = () =>
  tell({ scene: 'popupLogin', text: currentTexts.BLOCKED_IP_ALERT, icon: { name: 'cross_big' } })
