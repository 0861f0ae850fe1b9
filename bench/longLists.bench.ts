import type { Page } from '@playwright/test'
import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { find } from '../e2e/tap'
import { print, withStage } from './browser'

/** Presses a row without a mouse that would rest there, and times its list. */
async function timeList(page: Page, row: string, part: string, selector: string) {
  await find(page, row).last().waitFor()
  await page.waitForTimeout(1000) // rows take no press right after another one
  const painted = page.evaluate(`timeAnswer(${JSON.stringify(part)}, ${JSON.stringify(selector)})`)
  await find(page, row).last().dispatchEvent('click')
  return Number(await painted)
}

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.addInitScript({ path: 'bench/watchAnswer.js' })
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    await find(page, 'tab_settings').click()
    const employee = '[data-testid^=account_]'
    print('5,000 employees painted', await timeList(page, 'settings_accounts', '"users"', employee), 'ms', 300)
    await find(page, 'search').last().fill('Nora')
    print('  a search', Number(await page.evaluate(`timeSearch(${JSON.stringify(employee)})`)), 'ms', 100)
  },
  makeCompany('pomira', largeSize),
)
