import type { Page } from '@playwright/test'
import { find } from '../e2e/tap'
import { print } from './browser'

/** Frames that take longer are seen. */
const FRAME_MS = 25
/** Rows leave a thin strip between their touch areas. */
const STRIP = 12

interface Sight {
  /** Height of the biggest hole between the rows. */
  hole: number
  elements: number
}

/** The test ids of a list and of its rows. */
interface Watched {
  list: string
  row: string
}

interface Gesture {
  touch: (type: 'touchStart' | 'touchMove' | 'touchEnd', y: number, ms: number) => Promise<unknown>
  page: Page
}

/** A flick of the thumb. The times of the touches are given, so that a busy machine doesn't slow them down. */
async function fling({ touch, page }: Gesture) {
  const touches = [touch('touchStart', 780, 0)]
  for (let move = 1; move <= 10; move++) touches.push(touch('touchMove', 780 - move * 60, move * 10))
  await Promise.all([...touches, touch('touchEnd', 0, 101)])
  await page.waitForTimeout(900)
}

/** A finger that pushes the list up by a screen's height in half a second, and rests before it lets go. */
async function push({ touch, page }: Gesture) {
  const start = Date.now()
  await touch('touchStart', 740, 0)
  for (let ms = 0; ms < 500; ms = Date.now() - start) {
    await touch('touchMove', 740 - ms * 1.2, ms)
    await page.waitForTimeout(10)
  }
  await page.waitForTimeout(100)
  await touch('touchEnd', 0, Date.now() - start)
}

/**
 * Repeats a gesture on a list and tells how smoothly the rows followed.
 * Whatever was tapped or clicked on this page before would count as a mouse that rests there, which phones don't have:
 * each frame would look for what lies under it.
 */
async function measure(page: Page, { list, row }: Watched, gesture: (tools: Gesture) => Promise<void>, times: number) {
  const tools = await page.context().newCDPSession(page)
  await page.addScriptTag({ path: 'bench/watchFrames.js' })

  async function watch<Note>(watcher: string): Promise<Note[]> {
    await page.evaluate(watcher)
    for (let count = 0; count < times; count++) {
      const start = Date.now()
      const touch: Gesture['touch'] = (type, y, ms) => {
        const touchPoints = type === 'touchEnd' ? [] : [{ x: 195, y }]
        return tools.send('Input.dispatchTouchEvent', { type, timestamp: (start + ms) / 1000, touchPoints })
      }
      await gesture({ touch, page })
    }
    return page.evaluate('notes')
  }

  const frames = await watch<number>(`watchTimes('${list}')`)
  if (process.env.ALL) console.log(frames.map(ms => Math.round(ms)).join(' '))
  const sights = await watch<Sight>(`watchRows('${list}', '${row}')`)
  return {
    blankFrames: sights.filter(({ hole }) => hole > STRIP).length,
    percentInTime: (100 * frames.filter(ms => ms <= FRAME_MS).length) / frames.length,
    mostElements: Math.max(...sights.map(({ elements }) => elements)),
  }
}

export const measureFlings = (page: Page, watched: Watched) => measure(page, watched, fling, 5)

export const measurePushes = (page: Page, watched: Watched) => measure(page, watched, push, 12)

export async function printSmoothness(page: Page, name: string, list: string, row: string) {
  const { percentInTime, mostElements } = await measurePushes(page, { list, row })
  print(`${name}: frames within 25 ms`, percentInTime, '%   (at least 95)')
  print('  page elements of the list', mostElements, '', 400)
}

/** Opens one screen after the other. A tap would leave a mouse behind, which slows down the scrolling. */
export async function walk(page: Page, ...testIDs: string[]) {
  for (const [index, testID] of testIDs.entries()) {
    await find(page, testID).last().waitFor()
    await page.waitForTimeout(1000) // rows take no press right after another one
    if (index < testIDs.length - 1) await find(page, testID).last().dispatchEvent('click')
  }
}
