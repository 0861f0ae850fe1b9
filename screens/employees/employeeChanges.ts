import type { CommandName } from '@/core/session/commandNames'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { SceneRouter } from '@/core/router'
import { forgetAnswers } from '@/core/session/answers'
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
