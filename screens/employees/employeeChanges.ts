import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { forgetAnswers } from '@/core/exchange/answers'
import type { CommandName } from '@/core/exchange/commandNames'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'

/** Commands whose answers name employees, or count them. */
export const employeeChanges: readonly CommandName[] = [
  'users',
  'userinfo',
  'domaininfo',
  'sims',
  'groups',
  'groupinfo',
  'telnums',
  'telnuminfo',
  'getcompanytelnums',
]

/** The list loads again whenever the user comes back to it, which counts as opening it. */
export function showEmployees() {
  forgetAnswers(store.getState().login.ws, 'users')
  amplitudeEvent(ampEvents.SETTINGS_ACCOUNTS)
  SceneRouter.jump('accounts')
}
