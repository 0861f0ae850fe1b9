import { SceneRouter } from '@/core/router'
import { forgetAnswers } from '@/core/session/answers'
import { store } from '@/core/store/store'

/** Commands whose answers name employees, or count them. */
export const employeeChanges = [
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

/** The list loads again whenever the user comes back to it. */
export function showEmployees() {
  forgetAnswers(store.getState().login.ws, 'users')
  SceneRouter.jump('accounts')
}
