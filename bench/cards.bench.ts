import { signIn } from '../e2e/signIn'
import { median, print, withStage } from './browser'

const TIMES = 10

void withStage(async ({ url, exchange, openPage }) => {
  const page = await openPage()
  await page.addInitScript({ path: 'bench/watchCards.js' })
  await page.goto(url)
  await signIn(page, exchange, 'admin')
  await page.getByTestId('tab_history').click()

  const calls = page.getByTestId('call')
  const sheet = page.getByTestId('swiper-card')
  for (let time = 0; time < TIMES; time++) {
    await calls.nth(time % 3).tap()
    await sheet.waitFor()
    await page.waitForTimeout(1000)
    await page.keyboard.press('Escape')
    await sheet.waitFor({ state: 'detached' })
    await page.waitForTimeout(500)
  }
  const times: number[] = await page.evaluate('cardTimes')
  print('the card of a call painted, before it rises', median(times), 'ms', 100)
})
