import { screen } from '@testing-library/react-native'
import { exchange, find, press, see, signOut, wait } from '../phone'
import { system } from '../system'

test('the settings stay while their counts are on the way, though the system finds no internet', async () => {
  await find('today_all')
  system.findsInternet(false)
  exchange.control.add({ command: 'domaininfo', delayMs: 9_000 })
  await press('tab_settings')
  await wait(6_000)
  expect(screen.queryByTestId('log_out')).not.toBeNull()
  system.findsInternet(true)
})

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
