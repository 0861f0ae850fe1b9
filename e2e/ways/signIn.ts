import { signIn } from '../signIn'
import { walk } from '../tap'
import type { Ways } from './way'

export const signInWays: Ways = {
  'sign-in': app => walk(app, 'auth_input_login'),
  'sign-in refused': async (app, exchange) => {
    await signIn(app, exchange, 'admin', 'wrong')
    await walk(app, 'login_error')
  },
  'sign-in password forgotten': app => walk(app, 'PasswordRestore Link', 'back'),
  'sign-in operators': app => walk(app, 'ChangeTheme Link', 'back'),
}
