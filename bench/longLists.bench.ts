import type { Page } from '@playwright/test'
import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { find } from '../e2e/tap'
import { print, withStage } from './browser'
import { printSmoothness, walk } from './scrolling'

/** Presses a row without a mouse that would rest there, and times its list. */
async function timeList(page: Page, row: string, part: string, selector: string) {
  await find(page, row).last().waitFor()
  await page.waitForTimeout(1000) // rows take no press right after another one
  const painted = page.evaluate(`timeAnswer(${JSON.stringify(part)}, ${JSON.stringify(selector)})`)
  await find(page, row).last().dispatchEvent('click')
  return Number(await painted)
}

async function printSearch(page: Page, text: string, row: string) {
  await find(page, 'search').last().fill(text)
  await page.waitForTimeout(500) // nobody types faster
  print('  a search', Number(await page.evaluate(`timeSearch(${JSON.stringify(row)})`)), 'ms', 100)
}

const charge = '[data-testid=charges] [data-testid=charge]'
const employee = '[data-testid^=account_]'
const card = '[data-testid^=sim_]'

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.addInitScript({ path: 'bench/watchAnswer.js' })
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    await find(page, 'tab_tariff').dispatchEvent('click')
    print('10,000 charges painted', await timeList(page, 'all_operations', '"long_comment"', charge), 'ms', 300)
    await printSmoothness(page, '  scrolled by finger', 'charges', 'charge')
    await find(page, 'back').last().dispatchEvent('click')

    await find(page, 'tab_settings').dispatchEvent('click')
    print('5,000 employees painted', await timeList(page, 'settings_accounts', '"users"', employee), 'ms', 300)
    await printSmoothness(page, '  scrolled by finger', 'accounts', 'account_')
    await page.getByTestId('accounts').evaluate(({ firstElementChild: list }) => list?.scrollTo(0, 0))
    await printSearch(page, 'Nora', employee)

    await find(page, 'back').last().dispatchEvent('click')
    print('2,000 SIM cards painted', await timeList(page, 'settings_simCards', '"sims"', card), 'ms', 300)
    await printSmoothness(page, '  scrolled by finger', 'sims', 'sim_')
    await page.getByTestId('sims').evaluate(({ firstElementChild: list }) => list?.scrollTo(0, 0))
    await printSearch(page, '77', card)

    const unused = exchange.company.sims.find(({ owner, number }) => owner === '' && number.includes('77'))
    await walk(page, `sim_${unused?.number}`, 'sim_on', 'sim_employee', 'candidates')
    await printSmoothness(page, '5,000 employees for a card', 'candidates', 'account_')
    await page.getByTestId('candidates').evaluate(({ firstElementChild: list }) => list?.scrollTo(0, 0))
    await printSearch(page, 'Nora', `[data-testid=candidates] ${employee}`)
  },
  makeCompany('duskvane', largeSize),
)
