import type { Ways } from './way'

export const settingsWays: Ways = {
  settings: ['tab_settings', 'settings_language'],
  'settings language': ['tab_settings', 'settings_language', 'save'],
  'settings log out': ['tab_settings', 'log_out', 'popup_action2'],
}
