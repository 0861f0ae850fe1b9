import type { Locator } from '@playwright/test'
import { expect, signIn, test } from './journey'

const everyCall = ['history_EXTERNAL', 'history_INTERNAL', 'history_MY_CALLS']

/** The tabs of each role, and the pages of its history; a single page needs no switch. */
const roles = [
  {
    login: 'admin',
    tabs: ['tab_dashboard', 'tab_history', 'tab_statistics', 'tab_tariff', 'tab_settings'],
    pages: everyCall,
  },
  { login: 'head', tabs: ['tab_dashboard', 'tab_history', 'tab_statistics', 'tab_settings'], pages: everyCall },
  { login: 'user', tabs: ['tab_dashboard', 'tab_history', 'tab_statistics', 'tab_settings'], pages: everyCall },
  { login: 'limited', tabs: ['tab_history', 'tab_settings'], pages: [] },
]

const idsOf = (tabs: Locator) => tabs.evaluateAll(all => all.map(({ dataset }) => dataset.testid))

for (const { login, tabs, pages } of roles) {
  test(`${login} sees the tabs of the role, and each leads to its screen`, async ({ app, exchange }) => {
    await signIn(app, exchange, login)
    await app.getByTestId('tab_history').click()
    await expect(app.getByTestId('history_period')).toBeVisible()
    expect(await idsOf(app.getByTestId(/^tab_/))).toEqual(tabs)
    expect(await idsOf(app.getByRole('tab').and(app.getByTestId(/^history_/)))).toEqual(pages)

    for (const id of tabs) {
      const tab = app.getByTestId(id)
      const name = (await tab.getAttribute('aria-label')) ?? ''
      await tab.click()
      await expect(app.getByRole('heading', { name, exact: true })).toBeVisible()
    }
  })
}
