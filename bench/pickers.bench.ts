import type { Page } from '@playwright/test'
import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { find } from '../e2e/tap'
import { withStage } from './browser'
import { printSlowest } from './reactions'
import { printSmoothness, walk } from './scrolling'

/** Ticks the first rows in sight, and takes the last tick back. */
const tick = (page: Page, row: RegExp) =>
  printSlowest(page, '  a tick', async () => {
    for (const place of [1, 2, 3, 3]) {
      await find(page, row).nth(place).tap()
      await page.waitForTimeout(300)
    }
  })

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    await walk(page, 'tab_settings', 'settings_accounts', 'account_head', 'edit_account', 'headed_departments')
    await walk(page, 'headed_departments', 'departments')
    await printSmoothness(page, '300 departments to pick from', 'departments', 'department_')
    await tick(page, /^department_/)

    await page.reload()
    await walk(page, 'tab_settings', 'settings_groups', 'group_dep2', 'edit_group', 'group_members')
    await walk(page, 'group_members', 'select_members', 'employees')
    await printSmoothness(page, '5,000 employees to pick members from', 'employees', 'account_')
    await tick(page, /^account_/)
  },
  makeCompany('pomira', largeSize),
)
