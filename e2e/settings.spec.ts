import type { Page } from '@playwright/test'
import { expect, signIn, test } from './journey'
import { find, walk } from './tap'

test.use({ locale: 'en-US' })

const signInForm = (app: Page) => app.getByTestId('auth_input_login')

async function logOut(app: Page) {
  await app.getByTestId('log_out').click()
  await app.getByTestId('popup_action2').click()
}

test('the language changes while signed in, and stays', async ({ signedIn: app }) => {
  await app.getByTestId('tab_settings').click()
  await app.getByTestId('settings_language').click()
  await expect(app.getByTestId('save')).toBeDisabled()
  await app.getByRole('radio', { name: 'Русский' }).click()
  await app.getByTestId('save').click()

  await expect(app.getByRole('heading', { name: 'Настройки' }).first()).toBeVisible()
  await app.reload()
  await app.getByTestId('tab_settings').click()
  await expect(app.getByTestId('settings_language')).toContainText('Русский')
})

/** The words that don't fit their tabs. */
const findCut = (tabs: Element[]) =>
  tabs
    .flatMap(tab => [...tab.querySelectorAll('[dir="auto"]')])
    .filter(word => word.scrollWidth > word.clientWidth)
    .map(word => word.textContent)

test.describe('a narrow phone', () => {
  test.use({ partner: 'brimlark', viewport: { width: 360, height: 640 } })

  test('the titles of all tabs fit, in every language', async ({ signedIn: app }) => {
    test.slow() // seven starts
    await walk(app, 'tab_history', 'history_EXTERNAL')
    for (const language of ['ru-RU', 'en-US', 'ro-RO', 'hy-AM', 'az-AZ', 'ka-GE', 'kk-KZ']) {
      await app.evaluate(language => {
        const settings = JSON.parse(localStorage.getItem('root.settings') ?? '{}') as object
        localStorage.setItem('root.settings', JSON.stringify({ ...settings, language }))
      }, language)
      await app.reload()
      await expect(app.locator('html')).toHaveAttribute('lang', language)
      await walk(app, 'tab_history', 'history_EXTERNAL')
      for (const tab of await app.getByRole('tab').all()) await expect(tab).toBeInViewport({ ratio: 1 })
      await expect.poll(() => app.getByTestId(/^tab_/).evaluateAll(findCut)).toEqual([])
    }
  })
})

test.describe('a partner with a dark look', () => {
  test.use({ partner: 'duskvane' })

  test('the chosen look is drawn at once', async ({ signedIn: app }) => {
    await app.getByTestId('tab_settings').click()
    await expect(app.getByTestId('settings_themeMode')).toContainText('Light')
    await app.getByTestId('settings_themeMode').click()
    await app.getByTestId('choice_dark').click()
    await app.getByTestId('save').click()
    await expect(app.getByTestId('save')).toBeDisabled()
    await app.getByTestId('back').click()
    await expect(app.getByTestId('settings_themeMode')).toContainText('Dark')
  })
})

test('each visit counts anew how many there are; a refusal is told, and what is odd stays out', async ({
  signedIn: app,
  exchange,
}) => {
  exchange.control.add({ command: 'domaininfo', reply: { error: 'BUSY' }, times: 1 })
  await walk(app, 'tab_settings', 'settings_accounts')
  await app.getByRole('button', { name: 'Try again' }).click()
  await expect(find(app, 'settings_accounts')).toContainText(/\d/)

  exchange.control.add({ command: 'domaininfo', bend: { field: 'acc', to: {} } })
  await walk(app, 'tab_history', 'call')
  await walk(app, 'tab_settings', 'settings_accounts')
  await expect(find(app, 'settings_accounts')).not.toContainText(/\d/)
  await expect(find(app, 'settings_phones')).toContainText(/\d/)
})

test('logging out asks first, then ends the session and forgets the account', async ({ signedIn: app, exchange }) => {
  await app.getByTestId('tab_settings').click()
  await app.getByTestId('log_out').click()
  await app.getByTestId('popup_cancel').click()
  await expect(app.getByTestId('log_out')).toBeVisible()

  const asked = exchange.control.received.length
  await logOut(app)
  await expect(signInForm(app)).toBeVisible()
  expect(exchange.control.received.slice(asked).map(({ '': name }) => name)).toEqual(['setpushtoken', 'bye'])
  await app.reload()
  await expect(signInForm(app)).toBeVisible()
  await signIn(app, exchange, 'user')
  await expect(app.getByTestId('tab_settings')).toBeVisible()
})

test('logging out works without a connection', async ({ signedIn: app, context }) => {
  await app.getByTestId('tab_settings').click()
  await expect(app.getByTestId('settings_language')).toBeVisible()
  await context.setOffline(true)
  await logOut(app)
  await expect(signInForm(app)).toBeVisible()
})
