import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { find } from '../e2e/tap'
import { withStage } from './browser'
import { printSlowest } from './reactions'
import { printSmoothness, walk } from './scrolling'

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    await walk(page, 'tab_settings', 'settings_phones', 'phone_74990000103', 'phone_edit', 'phone_name')
    await printSlowest(page, 'a key or a switch of the editor, the slowest', async () => {
      await find(page, 'phone_name').pressSequentially('Quick fox', { delay: 100 })
      await walk(page, 'work_time', 'day_Mon')
      for (const day of ['Mon', 'Tue', 'Wed']) await find(page, `day_${day}`).click()
    })

    await walk(page, 'back', 'path_work', 'route_target', 'employees')
    await printSmoothness(page, '5,000 employees to pick from', 'employees', 'account_')
    await walk(page, 'back', 'back', 'cancel', 'back', 'phones')
    await printSmoothness(page, '2,000 numbers', 'phones', 'phone_')
  },
  makeCompany('pomira', largeSize),
)
