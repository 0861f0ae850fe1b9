import type { Page } from '@playwright/test'
import { greetings } from '../demo-pbx/company/greetings'
import { expect, signIn, test } from './journey'

const history = (app: Page) => app.getByTestId('history_period')
const popup = (app: Page) => app.getByTestId('popup_cancel')
const story = (app: Page) => app.getByTestId('story')
const news = (app: Page) => app.getByRole('dialog', { name: 'Что нового' })

/** The app was here before, in an older version. */
const beUpdated = (app: Page) => app.evaluate(() => localStorage.setItem('VERSION', '2.9.4'))

/** How often each of these was reported to the product analytics. */
const countReports = (app: Page, ...names: string[]) =>
  app.evaluate(wanted => {
    const { sentEvents } = globalThis as unknown as { sentEvents: { to: string; name: string }[] }
    return wanted.map(name => sentEvents.filter(event => event.to === 'product' && event.name === name).length)
  }, names)

test('news of an update come once, after the promotion, then stay in the settings', async ({ app, exchange }) => {
  exchange.company.signIn = { ...greetings.promotion(exchange.domain), ...greetings.card(exchange.domain) }
  await beUpdated(app)
  await signIn(app, exchange, 'admin')
  await expect(popup(app)).toBeVisible()
  await expect(news(app)).toHaveCount(0)
  await popup(app).click()
  await news(app).getByTestId('news_card13').click()
  await expect(app.getByTestId('log_out')).toBeVisible()
  expect(await countReports(app, 'anons_alt_open', '[news] goto feature alt', 'anons_alt_close')).toEqual([1, 1, 0])

  // The user has gone elsewhere: what the exchange has to tell waits for the next sign-in.
  exchange.company.signIn = greetings.card(exchange.domain)
  await app.reload()
  await expect(app.getByText('Записи разговоров хранятся дольше')).toBeVisible()
  await app.getByTestId('swiper-close').click()
  await app.getByTestId('tab_settings').click()
  await app.getByTestId('settings_news').click()
  await expect(news(app).getByTestId('news_card15')).toBeVisible()
})

const notify = (data: object) => ({ notifications: [{ id: 'one', data: { title: 'Новость', ...data } }] })
const button = (action: string) => ({ text: 'Вперед', action })

test.describe('a notification of the exchange', () => {
  const cases = [
    { type: 'card', press: 'notification_button' },
    { type: 'popup', press: 'popup_action2' },
    { type: 'slide', press: 'story_button' },
  ]
  for (const { type, press } of cases) {
    test(`${type}: leads to its scene, and comes once`, async ({ app, exchange }) => {
      exchange.company.signIn = notify({ type, button: button('history') })
      await signIn(app, exchange, 'admin')
      await app.getByTestId(press).click()
      await expect(history(app)).toBeVisible()
      expect(await countReports(app, '[common] show custom alert')).toEqual([1])

      exchange.company.signIn = {
        notifications: [
          ...(exchange.company.signIn.notifications as object[]),
          { id: 2, data: { type: 'popup', title: 'Вторая' } },
        ],
      }
      await app.reload()
      await expect(app.getByRole('dialog', { name: 'Вторая' })).toBeVisible()
    })
  }

  for (const action of ['phoneItem', 'nowhere', 'constructor']) {
    test(`a button to "${action}" only closes it`, async ({ app, exchange }) => {
      exchange.company.signIn = notify({ type: 'card', button: button(action) })
      await signIn(app, exchange, 'admin')
      await app.getByTestId('notification_button').click()
      await expect(app.getByTestId('notification_button')).toHaveCount(0)
      await app.getByTestId('week_calls').click()
      await expect(history(app)).toBeVisible()
    })
  }

  test('one of an unknown form is passed over', async ({ app, exchange }) => {
    exchange.company.signIn = notify({ type: 'hologram' })
    await signIn(app, exchange, 'admin')
    await expect.poll(() => countReports(app, '[common] show custom alert')).toEqual([1])
    await app.getByTestId('week_calls').click()
    await expect(history(app)).toBeVisible()
  })
})

test('the story of the year has no slides yet, and closes by itself', async ({ app, exchange }) => {
  exchange.company.signIn = notify({ type: 'card', button: button('storyCard') })
  await signIn(app, exchange, 'admin')
  await app.getByTestId('notification_button').click()
  await expect(story(app)).toBeVisible()
  await expect(story(app)).toHaveCount(0)
  expect(await countReports(app, 'NewYearStatistics open')).toEqual([1])
})

test('the announcement of the year can be held, and closed in every way', async ({ app, exchange }) => {
  exchange.company.greeting = 'summary'
  const ways = [
    () => app.getByTestId('story_close').click(),
    () => app.keyboard.press('Escape'),
    () => app.getByTestId('story_touch').click({ position: { x: 370, y: 300 } }),
  ]
  await signIn(app, exchange, 'admin')
  for (const close of ways) {
    await expect(app.getByTestId('play')).toBeInViewport()
    await close()
    await expect(story(app)).toHaveCount(0)
    await app.evaluate(() => localStorage.removeItem('NYSTATISTIC2022'))
    await app.reload()
  }

  await expect(app.getByTestId('play')).toBeInViewport()
  await app.clock.install()
  await app.mouse.move(200, 300)
  await app.mouse.down()
  await app.clock.runFor(20_000)
  await expect(app.getByTestId('play')).toBeInViewport()
  await app.mouse.up()
  await app.clock.runFor(7_000)
  await expect(story(app)).toHaveCount(0)
  expect(await countReports(app, '[new year] show pop-ap', '[new year] close pop-ap')).toEqual([1, 1])
  await expect(app.getByTestId('gift')).toBeVisible()
})
