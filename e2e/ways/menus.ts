import type { Ways } from './way'

const editor = ['tab_settings', 'settings_phones', 'phone_74990000101', 'phone_edit', 'phone_name']
const sounds = [...editor, 'route_greeting', 'greeting_custom', 'greeting_advice']

export const menuWays: Ways = {
  'menu key': [...editor, 'ivr_key_2', 'ivr_target'],
  'menu below a menu': [...editor, 'ivr_key_3', 'ivr_name'],
  'menu third level': [...editor, 'ivr_key_3', 'ivr_name', 'ivr_key_0', 'ivr_delete'],
  greeting: [...editor, 'route_greeting', 'player-play'],
  'greeting of the company': sounds,
  'greeting catalogue': [...sounds, 'greeting_catalog', 'media'],
  'greeting file': [...sounds, 'greeting_catalog', 'more_a7f3c01e.wav', 'media_select'],
  'greeting advice': [...sounds, 'record_advice'],
}
