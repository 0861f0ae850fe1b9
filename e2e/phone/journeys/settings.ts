import { find, press, see } from '../phone'

test('the language changes everywhere', async () => {
  await press('tab_settings', 'settings_language', 'choice_ru-RU', 'save')
  await see('Настройки')
  await press('settings_language', 'choice_en-US', 'save')
  await see('Settings')
})

test('logging out leads back to the sign-in', async () => {
  await press('tab_settings', 'log_out', 'popup_action2')
  await find('auth_input_login')
})
