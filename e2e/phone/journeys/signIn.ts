import { find, press, type } from '../phone'

test('what was typed is still there after a look at the way to a new password', async () => {
  await press('tab_settings', 'log_out', 'popup_action2')
  await type('auth_input_login', 'anna@firm.example')
  await press('PasswordRestore Link', 'back')
  expect((await find('auth_input_login')).props.value).toBe('anna@firm.example')
})
