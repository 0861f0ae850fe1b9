import type { Page } from '@playwright/test'
import { signIn } from '../e2e/signIn'
import { median, print, withStage } from './browser'

const TIMES = 5

interface Start {
  seconds: number
  /** Compressed script that had come by then. */
  kilobytes: number
}

const readStart = (page: Page) => page.evaluate(() => (window as unknown as { started: Promise<Start> }).started)

function printStart(name: string, starts: Start[]) {
  print(name, median(starts.map(({ seconds }) => seconds)), 's', 0.9)
  print('  compressed script before it', median(starts.map(({ kilobytes }) => kilobytes)), 'KB')
}

void withStage(async ({ url, exchange, openPage }) => {
  const signInScreens: Start[] = []
  const firstTabs: Start[] = []
  for (let time = 0; time < TIMES; time++) {
    const page = await openPage()
    await page.addInitScript({ path: 'bench/watchStart.js' })
    await page.goto(url)
    signInScreens.push(await readStart(page))
    await signIn(page, exchange, 'admin')
    await page.waitForFunction(() => localStorage.getItem('sealed.root.auth')) // the session is kept
    await page.reload()
    firstTabs.push(await readStart(page))
    await page.context().close()
  }
  printStart('sign-in screen painted', signInScreens)
  printStart('first tab after a restored session', firstTabs)
})
