import type { Page } from '@playwright/test'
import { signIn } from '../e2e/signIn'
import { median, print, withStage } from './browser'

const TIMES = 5

/** Seconds from the navigation to the frame that first shows the element, and the kilobytes of script until then. */
async function measureStart(page: Page, testId: string) {
  await page.getByTestId(testId).first().waitFor()
  return page.evaluate(async () => {
    const painted = await new Promise<number>(resolve => requestAnimationFrame(resolve))
    const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const scripts = entries.filter(({ name, responseEnd }) => name.includes('.js') && responseEnd < painted)
    return {
      seconds: painted / 1000,
      kilobytes: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024,
    }
  })
}

void withStage(async ({ url, exchange, openPage }) => {
  const signInScreens = []
  const restored = []
  for (let time = 0; time < TIMES; time++) {
    const page = await openPage()
    await page.goto(url)
    signInScreens.push(await measureStart(page, 'login_account'))
    await signIn(page, exchange, 'admin')
    await page.getByTestId('tab_settings').waitFor()
    await page.reload()
    restored.push(await measureStart(page, 'tab_settings'))
    await page.context().close()
  }
  print('sign-in screen painted', median(signInScreens.map(({ seconds }) => seconds)), 's', 0.9)
  print('compressed script before it', median(signInScreens.map(({ kilobytes }) => kilobytes)), 'KB', 400)
  print('first tab after a restored session', median(restored.map(({ seconds }) => seconds)), 's', 0.9)
  print('compressed script before it', median(restored.map(({ kilobytes }) => kilobytes)), 'KB', 400)
})
