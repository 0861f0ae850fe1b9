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

function printStart(name: string, starts: Start[], most?: number) {
  print(name, median(starts.map(({ seconds }) => seconds)), 's', most)
  print('  compressed script before it', median(starts.map(({ kilobytes }) => kilobytes)), 'KB')
}

/** Browsers keep what they have compiled from the third visit on. Phones bring it along. */
async function measureCompiled(page: Page, url: string) {
  const starts: Start[] = []
  for (let visit = 0; visit < 3 + TIMES; visit++) {
    await page.goto(url)
    starts.push(await readStart(page))
    await page.waitForTimeout(1000) // the browser keeps it when the page has come to rest
    await page.goto('about:blank')
  }
  return starts.slice(3)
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
  const visited = await openPage()
  await visited.addInitScript({ path: 'bench/watchStart.js' })
  printStart('first tab after a restored session', firstTabs, 0.8)
  printStart('sign-in screen when the script is compiled already', await measureCompiled(visited, url), 0.6)
  printStart('sign-in screen on the first visit', signInScreens)
})
