import { signIn } from '../e2e/signIn'
import { median, print, withStage } from './browser'

const TIMES = 5
const GOOD_FRAME_MS = 25

void withStage(async ({ url, exchange, openPage }) => {
  const page = await openPage()
  await page.addInitScript({ path: 'bench/watchDashboard.js' })
  await page.goto(url)
  await signIn(page, exchange, 'admin')

  const paints: number[] = []
  const frames: number[] = []
  for (let time = 0; time < TIMES; time++) {
    await page.getByTestId('today_all').waitFor()
    await page.waitForTimeout(2000)
    const [figure] = await page.evaluate<{ ms: number; frames: number[] }[]>('figures')
    if (figure) paints.push(figure.ms)
    frames.push(...(figure?.frames ?? []))
    await page.reload()
  }
  print('figures of the day painted after their answer', median(paints), 'ms', 300)
  const good = frames.filter(ms => ms <= GOOD_FRAME_MS).length
  print(`  frames of the growing rings within ${GOOD_FRAME_MS} ms`, (100 * good) / frames.length, '%')
})
