import { find, walk } from '../tap'
import { signIn } from '../signIn'
import type { Ways } from './way'

const card = ['tab_settings', 'settings_accounts', 'account_head', 'edit_account']

export const employeeWays: Ways = {
  employees: ['tab_settings', 'settings_accounts', 'account_head'],
  'employee card': card,
  'employee editor': [...card, 'save_employee'],
  'employee editor end': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, ...card, 'save_employee')
    await find(app, 'forwarding').scrollIntoViewIfNeeded()
    await app.mouse.move(200, 400)
    await app.mouse.wheel(0, 1500)
  },
  'employee new': ['tab_settings', 'settings_accounts', 'add_account', 'employee_login'],
  'employee deletion': [...card.slice(0, 3), 'delete_account', 'popup_action2'],
  /** Only duskvane has them. */
  'employee sims': ['tab_settings', 'settings_simCards', 'sims'],
  profile: ['tab_settings', 'settings_profileAccount', 'edit_profile'],
  'profile editor': ['tab_settings', 'settings_profileAccount', 'edit_profile', 'save_profile'],
}
