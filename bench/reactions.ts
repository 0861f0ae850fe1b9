import type { Page } from '@playwright/test'
import { print } from './browser'

const LEAST_MS = 16

const startWatch = `
  window.reactions = []
  window.reactionWatch ??= new PerformanceObserver(list =>
    reactions.push(...list.getEntries().map(({ duration }) => duration)))
  reactionWatch.observe({ type: 'event', durationThreshold: ${LEAST_MS} })`

/** The longest time that the page takes to show what a key or a finger does. */
export async function printSlowest(page: Page, name: string, act: () => Promise<unknown>) {
  await page.evaluate(startWatch)
  await act()
  await page.waitForTimeout(500)
  print(name, Number(await page.evaluate('Math.max(0, ...reactions)')), 'ms', 100, LEAST_MS)
}
