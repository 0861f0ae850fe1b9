import type { Ways } from './way'

const blackList = ['tab_settings', 'settings_additional', 'addSettBL', 'add_blocked']

export const optionWays: Ways = {
  options: ['tab_settings', 'settings_additional', 'addSettTZ'],
  'options time zone': ['tab_settings', 'settings_additional', 'addSettTZ', 'back'],
  'options black list': blackList,
  'options black list entry': [...blackList, 'blacklist_number'],
  'options push': ['tab_settings', 'settings_pushNotifications', 'missed_calls'],
  'options missed calls': ['tab_settings', 'settings_pushNotifications', 'missed_calls', 'save_missed_calls'],
  'options contacts': ['tab_settings', 'settings_contactSynchronization', 'contacts_switch'],
  'options integrations': ['tab_settings', 'settings_integrations', 'back'],
  'options recommendation': ['tab_settings', 'settings_recommend', 'star_1'],
}
