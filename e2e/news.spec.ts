/*
 * Shows the app what an exchange may tell at sign-in, such as notifications, a promotion or the
 * announcement of the year, along with the news of an update and the survey. What is to be told is
 * put into `exchange.company` before `signIn`, and an older version into the storage where an
 * update is wanted. The tests then follow the user through alerts and stories and compare the
 * events that the page has reported, mostly as a whole list, so the order counts and an extra
 * event fails. Slides turn by time, so the longer stories run on the page's fake clock.
 */
import type { Page } from '@playwright/test'
import { greetings } from '../demo-pbx/company/greetings'
import { pageScript } from '../screens/news/survey/pageScript'
import { expect, signIn, test } from './journey'
import { openGallery } from './openGallery'
import { readEvents } from './readEvents'
import { tap } from './tap'

const history = (app: Page) => app.getByTestId('history_period')
/**
 * The closing button stands for the whole alert: its presence says that one is open.
 */
const popup = (app: Page) => app.getByTestId('popup_cancel')
const story = (app: Page) => app.getByTestId('story')
const news = (app: Page) => app.getByRole('dialog', { name: 'Что нового' })

/** The app was here before, in an older version. */
const beUpdated = (app: Page) => app.evaluate(() => localStorage.setItem('VERSION', '2.9.4'))

/** What was reported of the news, without the scenes that the user came to. */
const readNews = async (app: Page) =>
  (await readEvents(app)).filter(event =>
    /^(anons|slide|goto|close_promo|ny_|\[news|\[new year|\[common\] show|New)/.test(event),
  )

test('news of an update come once, after the promotion, then stay in the settings', async ({ app, exchange }) => {
  // Where both greetings have the same key, the card's value wins.
  exchange.company.signIn = { ...greetings.promotion(exchange.domain), ...greetings.card(exchange.domain) }
  await beUpdated(app)
  await signIn(app, exchange, 'admin')
  await expect(popup(app)).toBeVisible()
  // The news has to wait its turn: it may not be there while the promotion is open, and comes once
  // that is closed.
  await expect(news(app)).toHaveCount(0)
  await popup(app).click()
  await news(app).getByTestId('news_card13').click()
  await expect(app.getByTestId('log_out')).toBeVisible()
  // Compared with `toEqual`, so the promotion's end has to come before the news, and nothing else
  // that `readNews` lets through may stand between.
  const opened = ['close_promo', 'anons_alt_open', 'anons_alt_open']
  expect(await readNews(app)).toEqual([...opened, 'goto_feature_alt greeting', '[news] goto feature alt greeting'])

  // The user has gone elsewhere: what the exchange has to tell waits for the next sign-in.
  exchange.company.signIn = greetings.card(exchange.domain)
  await app.reload()
  await expect(app.getByText('Записи разговоров хранятся дольше')).toBeVisible()
  await app.getByTestId('swiper-close').click()
  await app.getByTestId('tab_settings').click()
  await app.getByTestId('settings_news').click()
  await expect(news(app).getByTestId('news_card15')).toBeVisible()
})

/**
 * The id `one` comes back at the end of the reported event, `show custom alert one`. Fields of
 * `data` come after the title and can replace it.
 */
const notify = (data: object) => ({ notifications: [{ id: 'one', data: { title: 'Новость', ...data } }] })
/**
 * `action` names the scene that the button leads to.
 */
const button = (action: string) => ({ text: 'Вперед', action })

test.describe('a notification of the exchange', () => {
  // Each form has a button of its own to press, but all lead to the same scene and are reported
  // alike.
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
      expect(await readNews(app)).toContain('[common] show custom alert one')

      // The first notification stays in the list, so it is up to the app to know that it was
      // shown. The new id is a number, the old one a string.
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

  // `constructor` is a name that every plain object inherits, so a careless lookup in a table of
  // scenes would find something under it.
  for (const action of ['phoneItem', 'nowhere', 'constructor']) {
    test(`a button to "${action}" only closes it`, async ({ app, exchange }) => {
      exchange.company.signIn = notify({ type: 'card', button: button(action) })
      await signIn(app, exchange, 'admin')
      await app.getByTestId('notification_button').click()
      await expect(app.getByTestId('notification_button')).toHaveCount(0)
      // Shows that the user is still on the scene where he began and that nothing covers it: the
      // history opens from here by an ordinary tap.
      await app.getByTestId('week_calls').click()
      await expect(history(app)).toBeVisible()
    })
  }

  test('one of an unknown form is passed over', async ({ app, exchange }) => {
    exchange.company.signIn = notify({ type: 'hologram' })
    await signIn(app, exchange, 'admin')
    // Nothing appears that could be waited for, so the report is polled. The notification counts
    // as shown although it had no form to be drawn in.
    await expect.poll(() => readNews(app)).toEqual(['[common] show custom alert one'])
    await app.getByTestId('week_calls').click()
    await expect(history(app)).toBeVisible()
  })
})

test('the story of the year has no slides yet, and closes by itself', async ({ app, exchange }) => {
  exchange.company.signIn = notify({ type: 'card', button: button('storyCard') })
  await signIn(app, exchange, 'admin')
  await app.getByTestId('notification_button').click()
  await expect(story(app)).toBeVisible()
  // No click and no fake clock: the story has to go by itself, and `close_auto` in the report
  // tells this from a closing by hand.
  await expect(story(app)).toHaveCount(0)
  const opened = ['[common] show custom alert one', 'slide_num 1', 'NewYearStatistics open']
  expect(await readNews(app)).toEqual([...opened, 'ny_slider_close_auto'])
})

test('the announcement of the year can be held, and closed in every way', async ({ app, exchange }) => {
  exchange.company.greeting = 'summary'
  // Functions, so that each way is carried out in its own round and not while the list is made.
  // The tap at the right edge means "next", and after the last slide that closes the story.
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
    // Takes away the mark that the announcement was seen, so the reload brings it again. The third
    // round does this too, which is why it is there once more after the loop.
    await app.evaluate(() => localStorage.removeItem('NYSTATISTIC2022'))
    await app.reload()
  }

  await expect(app.getByTestId('play')).toBeInViewport()
  await app.clock.install()
  await app.mouse.move(200, 300)
  await app.mouse.down()
  await app.clock.runFor(300) // from here on it is held
  // Twenty seconds held don't end the slide, while seven after the release do: the time under the
  // finger isn't counted.
  await app.clock.runFor(20_000)
  await expect(app.getByTestId('play')).toBeInViewport()
  await app.mouse.up()
  await app.clock.runFor(7_000)
  await expect(story(app)).toHaveCount(0)
  // The second click must not lead on twice: the list below has a single `go from gift`. It also
  // holds one opening, since the rounds before the last reload have left nothing in it.
  await app.getByTestId('gift').dblclick()
  await app.clock.runFor(1_000)
  const shown = ['[new year] show gift', '[new year] show pop-ap', 'slide_num 1', '[new year] close pop-ap']
  expect(await readNews(app)).toEqual([...shown, '[new year] go from gift'])
})

test.describe('the edition of duskvane tells its news as a story', () => {
  // Two settings that have to agree: `partner` makes the company of the exchange, the address
  // picks the edition of the app.
  test.use({ partner: 'duskvane', address: '?partner=duskvane' })

  test('it is turned, held and closed by finger and by keyboard', async ({ app, exchange }) => {
    const slides = app.getByTestId('story_slides')
    // The attribute is text, hence `'1'` and not 1.
    const beAt = (slide: string) => expect(slides).toHaveAttribute('aria-valuenow', slide)
    await beUpdated(app)
    await app.clock.install()
    await signIn(app, exchange, 'admin')
    await beAt('1')
    // Stops the page's time a little ahead of now, so that no slide turns by itself while the test
    // clicks. Its clock can't be set back, so the moment has to lie in the future.
    await app.clock.pauseAt(Date.now() + 2_000) // however slow the machine is
    await app.getByTestId('story_touch').click({ position: { x: 370, y: 300 } })
    await beAt('2')
    await slides.press('ArrowRight')
    await beAt('3')
    // The left edge leads back, as the right one leads on.
    await app.getByTestId('story_touch').click({ position: { x: 20, y: 300 } })
    await beAt('2')
    await app.mouse.move(370, 300)
    await app.mouse.down()
    await app.clock.runFor(300) // from here on it is held
    await app.clock.runFor(20_000)
    await app.mouse.up()
    await beAt('2')
    // The time held again doesn't count, and this is long enough for the slide to turn from 2 to
    // 3.
    await app.clock.runFor(6_500)
    await beAt('3')
    await app.clock.resume()
    await app.getByTestId('story_close').click()
    await expect(story(app)).toHaveCount(0)
    const first = ['anons_open', 'slide_num 1', 'anons_open greeting', '[news] News open greeting']
    // The path in numbers: 2 by a tap, 3 by the arrow, 2 by the tap on the left, 3 by time.
    const others = ['slide_num 2', 'slide_num 3', 'slide_num 2', 'slide_num 3', 'anons_close_tab']
    expect(await readNews(app)).toEqual([...first, ...others])

    await app.getByTestId('tab_settings').click()
    await expect(app.getByTestId('settings_news')).toContainText('1') // nobody has seen the last one
    await app.getByTestId('settings_news').click()
    await beAt('1')
    await app.keyboard.press('Escape')
    await expect(story(app)).toHaveCount(0)
  })
})

test.describe('the edition of sorvenet', () => {
  test.use({ address: '?partner=sorvenet' })

  test('has no news', async ({ app, exchange }) => {
    exchange.company.greeting = 'popup'
    await beUpdated(app)
    await signIn(app, exchange, 'admin')
    await popup(app).click() // it comes after the news
    await app.getByTestId('tab_settings').click()
    await expect(app.getByTestId('log_out')).toBeVisible()
    // Checked after the settings are drawn. A count of 0 would also hold on a page that is still
    // empty.
    await expect(app.getByTestId('settings_news')).toHaveCount(0)
  })
})

test('the survey keeps the answers with the account that gave them', async ({ app, exchange }) => {
  exchange.company.signIn = notify({ type: 'card', button: button('survey') })
  await signIn(app, exchange, 'admin')
  await app.getByTestId('notification_button').click()
  const form = app.frameLocator('iframe')
  await tap(form.getByRole('textbox'), form.locator(':focus')) // browsers drop clicks on a frame that still slides in
  for (const answer of ['Темы', 'Ничего', 'Да']) {
    await form.getByRole('textbox').fill(answer)
    await form.getByRole('button').click()
  }
  await expect(form.getByText('Спасибо!')).toBeVisible()
  // The answers arrive as one entry, in the order of the questions, under the full login of the
  // user who gave them.
  expect(exchange.control.surveys).toEqual([{ login: `admin@${exchange.domain}`, answers: ['Темы', 'Ничего', 'Да'] }])
})

test('on phones, the form tells the app how far the user has come', async ({ page, exchange }) => {
  const heard: string[] = []
  await page.exposeFunction('hear', (message: string) => void heard.push(message))
  await page.goto(`http://${exchange.domain}/survey`)
  // Passed as text, so it runs in the page, where `hear` is a global. The bridge has to exist
  // before `pageScript` runs, as that sends to it.
  await page.evaluate('window.ReactNativeWebView = { postMessage: hear }')
  await page.evaluate(pageScript)
  for (let question = 0; question < 3; question++) await page.getByRole('button').click()
  const changed = 'form-screen-changed'
  // Three presses give three changes of the screen; the last has `form-submit` before it, because
  // it sends the answers.
  const answered = ['form-ready', changed, changed, 'form-submit', changed]
  await expect.poll(() => heard).toEqual(answered)
  await page.evaluate(() => window.postMessage('onClose'))
  await expect.poll(() => heard).toEqual([...answered, 'onClose'])
})

test('the cards of a year can be shared, and stand one upon the other in some editions', async ({ app }) => {
  await openGallery(app, 'Stories')
  await app.getByTestId('story-year').click()
  await app.getByTestId('story_touch').click({ position: { x: 370, y: 300 } })
  await expect(app.getByText('96 of 100')).toBeInViewport()
  await app.keyboard.press('Escape')
  await expect(story(app)).toHaveCount(0)

  await app.getByTestId('story-vertical').click()
  await expect(app.getByText('A year of calls')).toBeInViewport()
  // The wheel acts on what lies under the pointer. It turns upwards, so the next card stands above
  // the first.
  await app.mouse.move(200, 400)
  await app.mouse.wheel(0, -844)
  await expect(app.getByText('96 of 100')).toBeInViewport()
  await app.getByTestId('story_close').click()
  await expect(story(app)).toHaveCount(0)
})
