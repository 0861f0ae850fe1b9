import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { forgetAnswers } from '@/core/exchange/answers'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'

/** Leads back to the list. A card that closes on the way has it ask the exchange again; without one this does. */
export function returnToPhones() {
  if (SceneRouter.currentScene === 'phones') return forgetPhones()
  SceneRouter.jump('phones')
  amplitudeEvent(ampEvents.SETTINGS_PHONES)
}

export const forgetPhones = () => forgetAnswers(store.getState().login.ws, 'telnums')
