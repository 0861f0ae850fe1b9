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
  profile: ['tab_settings', 'settings_profileAccount', 'edit_profile'],
  'profile editor': ['tab_settings', 'settings_profileAccount', 'edit_profile', 'save_profile'],
}

const sims = ['tab_settings', 'settings_simCards']
const simCard = [...sims, 'sim_79010000201', 'sim_edit']

export const simWays: Ways = {
  'employee sims': [...sims, 'sims'],
  'employee sim card': simCard,
  'employee sim off': [...sims, 'sim_79010000205', 'sim_on'],
  'employee sim editor': [...simCard, 'sim_company'],
  'employee sim holder': [...simCard, 'sim_new_holder', 'candidates'],
  'employee sim choice': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, ...card, 'save_employee')
    await find(app, 'employee_sim').scrollIntoViewIfNeeded()
    await walk(app, 'employee_sim', 'free_sims')
  },
}
