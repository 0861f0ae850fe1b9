import type { Page } from '@playwright/test'
import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { find } from '../e2e/tap'
import { print, withStage } from './browser'

/** Browsers report nothing shorter. */
const LEAST_MS = 50

/** Collects the times that the app blocked the page, and lays 10,000 people into the phone book. */
const prepare = `
  window.blocked = []
  new PerformanceObserver(list => {
    for (const { startTime, duration } of list.getEntries()) {
      const isOfTools = noted.some(time => time > startTime - 3 && time < startTime + duration + 3)
      if (!isOfTools) blocked.push(duration)
    }
  }).observe({ type: 'longtask' })
  window.phoneBook = Array.from({ length: 10_000 }, (_, index) => (
    { name: 'Contact ' + index, numbers: ['+7 900 ' + String(index).padStart(7, '0')] }
  ))`

/** The longest time that the page was blocked by what was done, and by what followed from it. */
async function printLongest(page: Page, name: string, act: () => Promise<unknown>) {
  await page.evaluate('blocked = []')
  await act()
  await page.waitForTimeout(1500)
  print(name, await page.evaluate<number>('Math.max(0, ...blocked)'), 'ms', 100, LEAST_MS)
}

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    /** Looking for a row takes as long as what its press does, so that is a task of its own. */
    async function press(testID: string) {
      const row = await find(page, testID).last().elementHandle()
      await row?.dispatchEvent('click')
    }
    const type = (testID: string, text: string) => find(page, testID).last().pressSequentially(text, { delay: 100 })
    async function open(row: string, next: string) {
      await page.waitForTimeout(1000) // rows take no press right after another one
      await press(row)
      await find(page, next).last().waitFor()
    }
    await page.addInitScript(prepare)
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    await open('tab_settings', 'settings_additional')
    await page.waitForTimeout(3000) // the other screens are being fetched

    await printLongest(page, 'the options open', () => open('settings_additional', 'addSettBL'))
    await printLongest(page, '1,000 barred entries, 20,000 counted numbers: open', () =>
      open('addSettBL', 'add_blocked'),
    )
    await printLongest(page, '  a switch', () => press('block_anonyms'))
    await printLongest(page, '  the form of another entry', () => open('add_blocked', 'blacklist_number'))
    await printLongest(page, '  its keys', () => type('blacklist_number', '84951234567'))
    await printLongest(page, '  it joins the others', () => press('blacklist_add'))
    await open('back', 'addSettBL')
    await open('tab_settings', 'settings_pushNotifications')

    await printLongest(page, 'the push settings open', () => open('settings_pushNotifications', 'missed_calls'))
    await printLongest(page, '5,000 numbers to subscribe to: open', () => open('missed_calls', 'save_missed_calls'))
    await printLongest(page, '  a tick', () => press('group_dep1'))
    await open('back', 'missed_calls')
    await open('back', 'settings_contactSynchronization')

    await printLongest(page, 'contacts open', () => open('settings_contactSynchronization', 'contacts_switch'))
    await printLongest(page, '  10,000 of them are read', () => press('contacts_switch'))
    await open('back', 'tab_history')
    await printLongest(page, '  the history shows their names', () => open('tab_history', 'call'))
    await printLongest(page, '  a search among them', () => type('history_search', 'Contact 77\n'))
  },
  makeCompany('pomira', { ...largeSize, numbers: 5000 }),
)
