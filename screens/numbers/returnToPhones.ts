import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { SceneRouter } from '@/core/router'
import { forgetAnswers } from '@/core/session/answers'
import { store } from '@/core/store/store'

/** Leads back to the list, which asks the exchange again. */
export function returnToPhones() {
  SceneRouter.jump('phones')
  amplitudeEvent(ampEvents.SETTINGS_PHONES)
  forgetAnswers(store.getState().login.ws, 'telnums')
}
