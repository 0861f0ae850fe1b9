import { expect } from '@playwright/test'
import { signIn } from '../signIn'
import { find, walk } from '../tap'
import type { Ways } from './way'

const blackList = ['tab_settings', 'settings_additional', 'addSettBL', 'add_blocked']

export const optionWays: Ways = {
  options: ['tab_settings', 'settings_additional', 'addSettTZ'],
  'options time zone': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_settings', 'settings_additional', 'addSettTZ')
    await expect(async () => {
      await find(app, 'addSettTZ').click({ timeout: 1000 })
      await expect(find(app, 'addSettTZ')).toHaveCount(0, { timeout: 1000 })
    }).toPass()
  },
  'options black list': blackList,
  'options black list entry': [...blackList, 'blacklist_number'],
  'options push': ['tab_settings', 'settings_pushNotifications', 'missed_calls'],
  'options missed calls': ['tab_settings', 'settings_pushNotifications', 'missed_calls', 'save_missed_calls'],
  'options contacts': ['tab_settings', 'settings_contactSynchronization', 'contacts_switch'],
  'options integrations': ['tab_settings', 'settings_integrations', 'back'],
  'options recommendation': ['tab_settings', 'settings_recommend', 'star_1'],
  'options feedback': async (app, exchange) => {
    const button = { text: 'Write', action: 'feedback' }
    const data = { type: 'popup', title: 'Tell us', text: 'What do you miss?', button }
    exchange.company.signIn = { notifications: [{ id: 1, data }] }
    await signIn(app, exchange, 'admin')
    await walk(app, 'popup_action2', 'feedback_message')
  },
}
