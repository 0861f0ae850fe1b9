import { find, press, see, signOut } from '../phone'

test('the language changes everywhere', async () => {
  await press('tab_settings', 'settings_language', 'choice_ru-RU', 'save')
  await see('Настройки')
  await press('settings_language', 'choice_en-US', 'save')
  await see('Settings')
})

test('logging out leads back to the sign-in', async () => {
  await signOut()
  await find('auth_input_login')
})
