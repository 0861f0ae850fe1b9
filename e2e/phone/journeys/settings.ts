import { screen } from '@testing-library/react-native'
import { NativeModules } from 'react-native'
import { exchange, find, press, see, signOut, wait } from '../phone'

test('where the system finds no internet, waiting for an exchange that talks isn’t called that', async () => {
  const { RNCNetInfo } = NativeModules
  const state = await RNCNetInfo.getCurrentState()
  const look = jest.spyOn(RNCNetInfo, 'getCurrentState').mockResolvedValue({ ...state, isInternetReachable: false })
  for (const command of ['gethistory', 'domaininfo']) exchange.control.add({ command, delayMs: 9_000 })

  await press('tab_history')
  await wait(7_000)
  expect(screen.queryByTestId('try_again')).toBeNull()
  await find('call')
  await press('tab_settings')
  await wait(7_000)
  await find('log_out')
  look.mockRestore()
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
