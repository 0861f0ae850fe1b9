import type { Page } from '@playwright/test'
import { holdAnswers } from './holdAnswers'
import { expect, test } from './journey'
import { find, tap, walk } from './tap'

const signInForm = (app: Page) => app.getByTestId('auth_input_login')
const tabs = (app: Page) => app.getByTestId('tab_history')
const retry = (app: Page) => app.getByTestId('popup_action2')

/** Longer than the app waits for an exchange. */
const PATIENCE_MS = 26_000

test.describe('an exchange that does not let the user in at the start', () => {
  const cases = [
    { name: 'silent', fault: { command: 'login', silent: true } },
    { name: 'lost', fault: { command: 'hello', dropSocket: true } },
  ]
  for (const { name, fault } of cases) {
    test(`${name}: the user is told, and gets in by trying again`, async ({ signedIn: app, exchange }) => {
      await expect(tabs(app)).toBeVisible()
      exchange.forgetSessions()
      exchange.control.add(fault)
      await app.clock.install()
      await app.reload()
      await expect(app.getByTestId('splash')).toBeAttached()
      await expect(async () => {
        await app.clock.runFor(PATIENCE_MS)
        await expect(retry(app)).toBeVisible({ timeout: 500 })
      }).toPass()
      await expect(signInForm(app)).toBeVisible()

      exchange.control.clear()
      await retry(app).click()
      await app.clock.resume()
      await expect(tabs(app)).toBeVisible()
    })
  }
})

test('offline at the start: told at once, and in as soon as the connection is back', async ({ signedIn: app }) => {
  await expect(tabs(app)).toBeVisible()
  await app.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => sessionStorage.getItem('offline') === null })
  })
  await app.evaluate(() => sessionStorage.setItem('offline', 'yes'))
  await app.reload()
  await expect(retry(app)).toBeVisible()

  await app.evaluate(() => sessionStorage.removeItem('offline'))
  await retry(app).click()
  await expect(tabs(app)).toBeVisible()
})

test('a tab opens that was pressed before its icon came', async ({ signedIn: app }) => {
  const settings = app.getByTestId('tab_settings')
  await expect(settings).toBeVisible()
  let release = () => {}
  const isReleased = new Promise<void>(resolve => (release = resolve))
  await app.route(/\/default[-.]/, async route => {
    await isReleased
    await route.continue()
  })
  await app.reload()
  await settings.hover()
  await app.mouse.down()
  release()
  await expect(settings.locator('path').first()).toBeVisible()
  await app.mouse.up()
  await expect(app.getByTestId('settings_phones')).toBeVisible()
})

test('a list at its end stays there while a form without the tab bar lies over it', async ({
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_accounts', 'account_head')
  const last = find(app, `account_${exchange.company.people.at(-1)?.login}`)
  await expect(async () => {
    await find(app, /^account_/)
      .last()
      .hover()
    await app.mouse.wheel(0, 20_000)
    await expect(last).toBeInViewport({ ratio: 1, timeout: 500 })
  }).toPass()
  const place = await last.boundingBox()
  await tap(find(app, 'add_account'), find(app, 'employee_login'))
  await app.goBack()
  await expect(last).toBeInViewport()
  expect(await last.boundingBox()).toEqual(place)
})

test('keys scroll a page that has just opened, before and after its content has come; Tab begins at its top', async ({
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_accounts')
  const { asked, release } = holdAnswers(exchange, 'users')
  await tap(find(app, 'settings_accounts'), find(app, 'back'))
  await asked
  await app.keyboard.press('PageDown')
  release()
  const first = find(app, /^account_/).first()
  await first.waitFor()
  await expect(async () => {
    await app.keyboard.press('PageDown')
    await expect(find(app, 'account_admin')).not.toBeInViewport({ timeout: 500 })
  }).toPass()

  await app.keyboard.press('Escape')
  await tap(find(app, 'settings_accounts'), first)
  await app.keyboard.press('Tab')
  await expect(find(app, 'back')).toBeFocused()
})

test('opened in the background: the session is taken up when somebody looks', async ({ signedIn: app }) => {
  await expect(tabs(app)).toBeVisible()
  await app.addInitScript(() => {
    Object.defineProperty(document, 'visibilityState', { get: () => sessionStorage.getItem('sight') ?? 'hidden' })
  })
  await app.clock.install()
  await app.reload()
  await expect(app.getByTestId('splash')).toBeAttached()
  await app.clock.runFor(PATIENCE_MS)

  await app.evaluate(() => {
    sessionStorage.setItem('sight', 'visible')
    document.dispatchEvent(new Event('visibilitychange'))
  })
  await app.clock.resume()
  await expect(tabs(app)).toBeVisible()
  await expect(retry(app)).toHaveCount(0)
})

test('the exchange ends the session: signed out at once, and still after a restart', async ({
  signedIn: app,
  exchange,
}) => {
  await expect(tabs(app)).toBeVisible()
  exchange.endSessions()
  await expect(signInForm(app)).toBeVisible()
  await app.reload()
  await expect(signInForm(app)).toBeVisible()
})
