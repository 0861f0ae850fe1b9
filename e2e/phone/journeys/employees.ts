import { exchange, find, press, see, type } from '../phone'

test('an employee gets another position, a SIM card shows its holder', async () => {
  await press('tab_settings', 'settings_accounts', 'account_head', 'edit_account')
  await type('employee_post', '!')
  await press('save_employee')
  await see('Head of Sales!')
  expect(exchange.company.people.find(({ login }) => login === 'head')?.position).toBe('Head of Sales!')
  await press('back', 'back', 'settings_simCards')
  await find(/^sim_\d+$/)
})

test('the own profile opens in its editor, and its picture is chosen without a permission for all photos', async () => {
  await press('tab_settings', 'settings_profileAccount', 'edit_profile', 'forwarding')
  await find('save_profile')
  await press('edit_photo')
  await see('Download from gallery')
})
