import type { Route } from '@playwright/test'
import { signIn } from '../signIn'
import { walk } from '../tap'
import type { Ways } from './way'

/** Every edition has them switched off. */
async function offerOperators(route: Route) {
  const url = route.request().url().replace('app.localhost', 'localhost') // outside browsers few systems know it
  const response = await route.fetch({ url })
  await route.fulfill({ response, body: (await response.text()).replace('CHANGE_THEME:!1', 'CHANGE_THEME:!0') })
}

export const signInWays: Ways = {
  'sign-in': app => walk(app, 'auth_input_login'),
  'sign-in refused': async (app, exchange) => {
    await signIn(app, exchange, 'admin', 'wrong')
    await walk(app, 'login_error')
  },
  'sign-in password forgotten': app => walk(app, 'PasswordRestore Link', 'back'),
  'sign-in operators': async app => {
    await app.route('**/index-*.js', offerOperators)
    await app.reload()
    await walk(app, 'ChangeTheme Link', 'partner_pomira')
  },
}
