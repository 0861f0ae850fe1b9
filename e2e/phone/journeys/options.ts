import { find, press } from '../phone'

test('the options and the finances open', async () => {
  await press('tab_settings', 'settings_additional', 'addSettBL', 'add_blocked')
  await find('blacklist_number')
  await press('back', 'back', 'back', 'settings_integrations')
  await find('crm_api')
  await press('tab_tariff')
  await find('finance')
})
