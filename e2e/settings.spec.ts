import type { Page } from '@playwright/test'
import { expect, signIn, test } from './journey'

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
