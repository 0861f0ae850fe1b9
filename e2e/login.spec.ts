/*
 * Signs in through the app's form, against an exchange that belongs to the running test, and
 * checks what the user is told when that fails. A test first says through `exchange.control` how a
 * command is to be answered, then fills in the form, then looks at the alert, the form or the
 * first tab. Such a rule holds for the stated `times`, and without them until `control.clear()`.
 * The `app` fixture begins signed out and `signedIn` as administrator; after the test `app` also
 * fails it for errors of the page, so a test can break after its last line.
 */
import type { Page } from '@playwright/test'
import { PASSWORD } from '../demo-pbx/company/people'
import { makeQrText } from '../demo-pbx/company/tokens'
import type { Exchange } from '../demo-pbx/exchange'
import { holdBeforeCamera, installCamera } from './fakeCamera'
import { expect, signIn, test } from './journey'

/**
 * Stands for a finished sign-in. `signIn` returns after a wrong password too, so a test that needs
 * the session has to wait for this tab.
 */
const firstTab = (app: Page) => app.getByTestId('tab_history')
const retry = (app: Page) => app.getByTestId('popup_action2')
const popup = (app: Page) => app.getByRole('dialog')

test.describe('the first launch', () => {
  // Leaves out the script that marks the app as launched, so it opens with the onboarding.
  test.use({ isFirstLaunch: true })

  test('leads through the onboarding to the first tab, and is the only one', async ({ app, exchange }) => {
    const titled = (name: string) => app.getByRole('heading', { name })
    await expect(titled('Звонки и статистика')).toBeInViewport({ ratio: 1 })
    const others = ['Записи разговоров', 'Управление Виртуальной АТС', 'Дальше — больше'].map(titled)
    // Four presses, four sights: three more headings, then the login field. A ratio of 1 wants the
    // sight wholly on the screen, so a slide that is still moving in doesn't count.
    for (const sight of [...others, app.getByTestId('auth_input_login')]) {
      await app.getByTestId('Onboarding Next').click()
      await expect(sight).toBeInViewport({ ratio: 1 })
    }
    await signIn(app, exchange, 'admin', 'wrong')
    await expect(app.getByText('Неверный логин или пароль')).toBeVisible()
    await signIn(app, exchange, 'admin')
    await expect(firstTab(app)).toBeVisible()

    // The fixture has set no mark here, so after the reload the form can come without the
    // onboarding only if the app itself has remembered the first launch.
    exchange.endSessions()
    await app.reload()
    await expect(app.getByTestId('auth_input_login')).toBeVisible()
  })
})

test.describe('a refusal', () => {
  // An error is a plain code or an object with details, hence `unknown`. Three codes share one
  // text: the user isn't told which of them it was.
  const refusals: [error: unknown, words: string][] = [
    ['AUTHENTICATION_FAILED', 'Неверный логин или пароль'],
    ['WRONG_PASS_LOGIN', 'Неверный логин или пароль'],
    ['FORBIDDEN', 'Неверный логин или пароль'],
    [{ error: 'BLOCKER', telnum: '+78000000100' }, 'Ваша Виртуальная АТС заблокирована'],
    ['INTERNAL', 'Что-то пошло не так'],
  ]
  for (const [error, words] of refusals) {
    test(`${JSON.stringify(error)} has its words`, async ({ app, exchange }) => {
      // One refusal is enough, as the form is sent once; the login has to be still in the field
      // afterwards.
      exchange.control.add({ command: 'login', reply: { error }, times: 1 })
      await signIn(app, exchange, 'admin')
      await expect(app.getByText(words)).toBeVisible()
      await expect(app.getByTestId('auth_input_login')).toHaveValue(`admin@${exchange.domain}`)
    })
  }

  test('that nobody can explain may be tried again, in the form or at once', async ({ app, exchange }) => {
    // The first error meets `signIn`, the second the form sent with Enter; the third attempt, from
    // the alert's button, gets through.
    exchange.control.add({ command: 'login', reply: { error: 'INTERNAL' }, times: 2 })
    await signIn(app, exchange, 'admin')
    await retry(app).waitFor()
    // Closing the alert has to put the focus into the password field, because the keys that follow
    // go wherever the focus is.
    await app.keyboard.press('Escape')
    await expect(app.getByTestId('login_password')).toBeFocused()
    await app.keyboard.type(PASSWORD)
    await app.keyboard.press('Enter')
    await retry(app).click()
    await expect(firstTab(app)).toBeVisible()
  })
})

test('an address that the exchange blocks is told once', async ({ signedIn: app, exchange }) => {
  await expect(firstTab(app)).toBeVisible()
  // Added once the first tab is there, so it meets the login that the reload brings. In the form
  // the same code reads as a wrong password; for somebody with a session it speaks of the address.
  exchange.control.add({ command: 'login', reply: { error: 'FORBIDDEN' } })
  await app.reload()
  await expect(app.getByText('Доступ с вашего IP-адреса заблокирован')).toBeVisible()
  await app.getByTestId('popup_cancel').click()
  await expect(popup(app)).toHaveCount(0)
  await expect(app.getByTestId('auth_input_login')).toBeVisible()
})

test('somebody who is signed in stays so when his address is blocked for a while', async ({
  signedIn: app,
  exchange,
}) => {
  await expect(app.getByTestId('tab_settings')).toBeVisible()
  // The rule has to stand before the sessions are forgotten: the app then signs in again by
  // itself, without a reload, and must run into the refusal.
  exchange.control.add({ command: 'login', reply: { error: 'FORBIDDEN' } })
  exchange.forgetSessions()
  await expect(app.getByText('Доступ с вашего IP-адреса заблокирован')).toBeVisible()
  await app.getByTestId('popup_cancel').click()
  await expect(popup(app)).toHaveCount(0)

  exchange.control.clear()
  await app.getByTestId('tab_settings').click()
  // The name of a command lies under the empty key of the request. It is polled because the
  // request follows the tap with some delay.
  await expect.poll(() => exchange.control.received.map(({ '': name }) => name)).toContain('domaininfo')
  await expect(popup(app)).toHaveCount(0)
})

test('an unknown host is told like a wrong login', async ({ app }) => {
  // Names under `.invalid` are reserved and don't resolve, so this host can't exist.
  await app.getByTestId('auth_input_login').fill('anna@nowhere.invalid')
  await app.getByTestId('login_password').fill('secret')
  await app.getByTestId('LoginForm EnterButton').click()
  await expect(app.getByText('Неверный логин или пароль')).toBeVisible()
})

test('a silent exchange is told, and may be tried again', async ({ app, exchange }) => {
  await app.getByTestId('auth_input_login').waitFor()
  exchange.control.add({ command: 'login', silent: true })
  // Installed after the form has come and before the login is sent, so that the timer of the
  // waiting request is already under the test's control.
  await app.clock.install()
  await signIn(app, exchange, 'admin')
  // Goes on in steps of five seconds of the page's time and looks after each, so the test needn't
  // know how long the app waits.
  await expect(async () => {
    await app.clock.runFor(5_000)
    await expect(app.getByText('Отсутствует соединение с сервером')).toBeVisible({ timeout: 500 })
  }).toPass()

  exchange.control.clear()
  await retry(app).click()
  await app.clock.resume()
  await expect(firstTab(app)).toBeVisible()
})

// Uses no fake clock, unlike the silent exchange above: the alert has to come within the ordinary
// patience of `expect`.
test('an unplugged network is told at once; the form is free again', async ({ app, exchange, context }) => {
  // What the alert is drawn with is fetched ahead, while there is a connection.
  await app.waitForFunction(() => performance.getEntriesByType('resource').some(({ name }) => /Popup[-.]/.test(name)))
  await context.setOffline(true)
  await signIn(app, exchange, 'admin')
  await expect(app.getByText('Нет соединения с интернетом')).toBeVisible()
  await app.getByTestId('popup_cancel').click()
  await expect(popup(app)).toHaveCount(0)

  // A second press shows that the form was released after the first failure. The network returns
  // while this alert is open, so its button can succeed.
  await app.getByTestId('LoginForm EnterButton').click()
  await expect(popup(app)).toBeVisible()
  await context.setOffline(false)
  await retry(app).click()
  await expect(firstTab(app)).toBeVisible()
})

test('without any network, the exchange on this very computer still lets somebody in', async ({ app, exchange }) => {
  // The script takes effect with the next page that loads, hence the `goto` below. The network
  // itself stays up; only what the browser says of it changes.
  await app.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }))
  // Drops `app.` from the start of the host, so `//app.name/` becomes `//name/`.
  await app.goto(app.url().replace('//app.', '//'))
  await signIn(app, exchange, 'admin')
  await expect(firstTab(app)).toBeVisible()
})

test('the form can be filled in by keyboard, and checks what it is given', async ({ app, exchange }) => {
  const login = app.getByTestId('auth_input_login')
  await login.pressSequentially('702@firm.example')
  await expect(login).toHaveValue('702@firm.example')
  await login.fill('702')
  // Digits alone are laid out as a phone number: the 7 becomes the country code and 02 begins the
  // rest. With an `@` the text stays as typed.
  await expect(login).toHaveValue('+7 (02')
  // Enter moves on to the password, and the next Enter sends the form, so both complaints come
  // together.
  await login.press('Enter')
  await app.keyboard.press('Enter')
  await expect(app.getByText('Введите номер телефона')).toBeVisible()
  await expect(app.getByText('Введите пароль')).toBeVisible()

  await login.fill(`admin@${exchange.domain}`)
  await login.press('Enter')
  await app.keyboard.type('demo')
  await app.keyboard.press('Enter')
  await expect(firstTab(app)).toBeVisible()
})

test('a login that is not finished costs no tap on what lies below', async ({ app }) => {
  await app.getByTestId('auth_input_login').fill('anna')
  await app.getByTestId('PasswordRestore Link').click()
  await expect(app.getByTestId('RestorePassword Input')).toHaveValue('anna')
})

test.describe('a new password', () => {
  const recover = async (app: Page, exchange: Exchange, login: string) => {
    await app.getByTestId('PasswordRestore Link').click()
    await app.getByTestId('RestorePassword Input').fill(`${login}@${exchange.domain}`)
    await app.getByTestId('RestorePassword Button').click()
  }

  test('a link is sent, and the login waits for the new password', async ({ app, exchange }) => {
    await recover(app, exchange, 'user')
    await expect(app.getByText('Ссылка отправлена на ваш e-mail')).toBeVisible()
    await expect(app.getByTestId('auth_input_login')).toHaveValue(`user@${exchange.domain}`)
    expect(exchange.control.received).toContainEqual(expect.objectContaining({ acc: `user@${exchange.domain}` }))
    // The session that asked for the link must not stay connected. `some` gives false for an empty
    // list, so having no session at all will do as well.
    await expect.poll(() => [...exchange.sessions.values()].some(({ connected }) => connected)).toBe(false)
  })

  // The space in `'system '` is part of the code. `\s` also matches a space that doesn't break.
  const failures = [
    ['notfound', 'Такой логин не найден'],
    ['noemail', /не\sуказан e-mail/],
    ['system ', 'Не удалось отправить письмо'],
  ] as const
  for (const [error, words] of failures) {
    test(`"${error}" has its words`, async ({ app, exchange }) => {
      exchange.control.add({ command: 'resetpassword', reply: { error } })
      await recover(app, exchange, 'user')
      await expect(app.getByText(words)).toBeVisible()
    })
  }
})

test('the row for a QR code is there from the second start on, and pushes no other one away', async ({ app }) => {
  const row = app.getByTestId('QRLogin Link')
  await expect(row).toBeVisible()
  // The request stays open for good, so after the reload the row can't wait for this answer.
  await app.route('**/config', () => {}) // no answer
  await app.reload()
  await expect(row).toBeVisible()
})

test.describe('a QR code', () => {
  // Asks for `page` and not `app`, so the camera is in place before the app is opened.
  test.beforeEach(({ page }) => installCamera(page))

  test('signs in once; other codes are refused', async ({ app, exchange }) => {
    await app.getByTestId('QRLogin Link').click()
    await app.getByTestId('swiper-close').click()
    await expect(app.getByTestId('QRLogin Continue')).toHaveCount(0)
    await app.getByTestId('QRLogin Link').click()
    await app.getByTestId('QRLogin Continue').click()
    await app.locator('video').waitFor()
    await holdBeforeCamera(app, 'https://firm.example/')
    await expect(popup(app)).toBeVisible()
    const user = exchange.company.people.find(({ login }) => login === 'user')
    if (!user) throw new Error('The demo company has nobody called "user"')
    // The good code is held up while the alert about the foreign one is still open; its button
    // then lets the scanning go on.
    await holdBeforeCamera(app, makeQrText(user, `127.0.0.1:${exchange.port}`))
    await retry(app).click()
    await expect(app.getByText('Вы вошли как')).toBeVisible()
    await expect(firstTab(app)).toBeVisible()
  })
})
