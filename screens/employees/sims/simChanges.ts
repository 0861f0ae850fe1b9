import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { forgetAnswers } from '@/core/exchange/answers'
import type { CommandName } from '@/core/exchange/commandNames'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'

/** Commands that tell who holds which card. */
export const simChanges: readonly CommandName[] = [
  'sims',
  'users',
  'userinfo',
  'telnums',
  'getcompanytelnums',
  'domaininfo',
]

/** The list loads again whenever the user comes back to it, which counts as opening it. */
export function showSims() {
  forgetAnswers(store.getState().login.ws, 'sims')
  amplitudeEvent(ampEvents.SETTINGS_SIM_CARDS)
  SceneRouter.jump('simCards')
}
