import type { Page } from '@playwright/test'
import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { find } from '../e2e/tap'
import { print, withStage } from './browser'
import { printSmoothness, walk } from './scrolling'

/** How long the page takes to show what a key or a finger does, from now on. */
const watchReactions = `
  window.reactions = []
  new PerformanceObserver(list => reactions.push(...list.getEntries().map(({ duration }) => duration)))
    .observe({ type: 'event', durationThreshold: 16 })`

const readSlowest = (page: Page): Promise<number> => page.evaluate('Math.max(0, ...reactions)')

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    await walk(page, 'tab_settings', 'settings_phones', 'phone_74990000103', 'phone_edit', 'phone_name')
    await page.evaluate(watchReactions)
    await find(page, 'phone_name').pressSequentially('Quick fox', { delay: 100 })
    await walk(page, 'work_time', 'day_Mon')
    for (const day of ['Mon', 'Tue', 'Wed']) await find(page, `day_${day}`).click()
    await page.waitForTimeout(500)
    print('a key or a switch of the editor, the slowest', await readSlowest(page), 'ms', 100)

    await walk(page, 'back', 'path_work', 'route_target', 'employees')
    await printSmoothness(page, '5,000 employees to pick from', 'employees', 'account_')
    await walk(page, 'back', 'back', 'cancel', 'back', 'phones')
    await printSmoothness(page, '2,000 numbers', 'phones', 'phone_')
  },
  makeCompany('pomira', largeSize),
)
