import { expect, type Page } from '@playwright/test'
import { dayFromNow } from '../../demo-pbx/company/clock'
import { moscow } from '../../demo-pbx/company/company'
import type { GreetingName } from '../../demo-pbx/company/greetings'
import { openGallery } from '../openGallery'
import { signIn } from '../signIn'
import { find, walk } from '../tap'
import type { Way, Ways } from './way'

const start = Date.parse(dayFromNow(0, moscow.offset))

/** What the exchange counts today: incoming, outgoing and missed calls. */
const counted =
  (...counts: number[]): Way =>
  async (app, exchange) => {
    exchange.control.add({ command: 'getstat', reply: { response: { data: [counts], interval: [['', '']] } } })
    await signIn(app, exchange, 'admin')
    await walk(app, 'today_all')
    await app.waitForTimeout(1_000) // the rings grow
  }

const greeted =
  (greeting: GreetingName, ...testIDs: string[]): Way =>
  async (app, exchange) => {
    exchange.company.greeting = greeting
    await signIn(app, exchange, 'admin')
    await walk(app, ...testIDs)
  }

async function openStory(app: Page, name: string) {
  await openGallery(app, 'Stories')
  await app.getByTestId(name).click()
  await expect.poll(async () => (await app.getByTestId('story').boundingBox())?.y).toBe(0)
}

export const dashboardWays: Ways = {
  dashboard: counted(40, 25, 8),
  'dashboard only incoming calls': counted(5, 0, 0),
  'dashboard thousands of calls': counted(11_240, 3_010, 0),
  'dashboard without calls today': async (app, exchange) => {
    exchange.company.calls.keeps = call => call.start < start
    await signIn(app, exchange, 'admin')
    await walk(app, 'week_calls')
  },
  'dashboard without any calls': async (app, exchange) => {
    exchange.company.calls.keeps = () => false
    await signIn(app, exchange, 'admin')
    await walk(app, 'notice')
  },
  'dashboard loading': async (app, exchange) => {
    exchange.control.add({ command: 'getstat', silent: true })
    await signIn(app, exchange, 'admin')
    await app.getByRole('progressbar').first().waitFor()
  },
  'news promotion': greeted('promotion', 'popup_cancel'),
  'news card': greeted('card', 'notification_button'),
  'news popup': greeted('popup', 'popup_action2'),
  'news slide': greeted('slide', 'story_button'),
  'news announcement': greeted('summary', 'play'),
  'news gift': async (app, exchange) => {
    exchange.company.signIn = { NYStatisticsUrl2022: 'https://operator.example/year?company=demo' }
    await app.evaluate(() => localStorage.setItem('NYSTATISTIC2022', 'true'))
    await signIn(app, exchange, 'admin')
    await walk(app, 'gift')
  },
  'news of an update': async (app, exchange) => {
    await app.evaluate(() => localStorage.setItem('VERSION', '2.1.0'))
    await signIn(app, exchange, 'admin')
    await find(app, /^(news_card15|story_button)$/)
      .first()
      .waitFor() // duskvane tells a story
  },
  'news survey': async (app, exchange) => {
    const data = { type: 'card', title: 'Опрос', button: { text: 'Открыть', action: 'survey' } }
    exchange.company.signIn = { notifications: [{ id: 1, data }] }
    await signIn(app, exchange, 'admin')
    await walk(app, 'notification_button')
    await app.getByTestId('notification_button').click()
    await app.frameLocator('iframe').getByRole('textbox').waitFor()
  },
  'news year': app => openStory(app, 'story-year'),
  'news year from the foot up': app => openStory(app, 'story-vertical'),
}

export const storyWays: Ways = {
  'news in a story': async (app, exchange) => {
    await app.evaluate(() => localStorage.setItem('VERSION', '2.11.0'))
    await signIn(app, exchange, 'admin')
    await walk(app, 'story_button')
  },
}
