import { find, press, type } from '../phone'

test('the options and the finances open', async () => {
  await press('tab_settings', 'settings_additional', 'addSettBL', 'add_blocked')
  await type('blacklist_number', '89005550102')
  expect((await find('blacklist_number')).props.value).toBe('+7 (900) 555-01-02')
  await press('back', 'back', 'back', 'settings_integrations')
  await find('crm_api')
  await press('tab_tariff')
  await find('finance')
})
