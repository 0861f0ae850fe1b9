import type { Page } from '@playwright/test'
import { print } from './browser'

export const FRAME_MS = 25

/** The share of the frames that came in time while something was done. */
export async function watch(page: Page, name: string, act: () => Promise<unknown>) {
  await page.evaluate(`{
    const frames = (window.frames = [])
    let last
    const onFrame = now => {
      if (last) frames.push(now - last)
      last = now
      if (window.frames === frames) requestAnimationFrame(onFrame)
    }
    requestAnimationFrame(onFrame)
  }`)
  await act()
  const frames: number[] = await page.evaluate('frames')
  await page.evaluate('window.frames = undefined')
  print(`  ${name}`, (100 * frames.filter(ms => ms <= FRAME_MS).length) / frames.length, '%')
}
