import type { Page } from '@playwright/test'

/** Frames that take longer are seen. */
const FRAME_MS = 25
/** Rows leave a thin strip between their touch areas. */
const STRIP = 12

interface Frame {
  ms: number
  scrolled: boolean
  /** Height of the biggest hole between the rows. */
  hole: number
  elements: number
}

/** The test ids of a list and of its rows. */
interface Watched {
  list: string
  row: string
}

/** Flicks through a list with the thumb and tells how smoothly it went. */
export async function measureFlings(page: Page, watched: Watched, flings = 5) {
  const tools = await page.context().newCDPSession(page)
  await page.addScriptTag({ path: 'bench/watchFrames.js' })
  await page.evaluate(`watchFrames('${watched.list}', '${watched.row}')`)
  for (let count = 0; count < flings; count++) {
    // The times of the touches are given, so that a busy machine doesn't slow them down.
    const start = Date.now() / 1000
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y: number, ms: number) => {
      const touchPoints = type === 'touchEnd' ? [] : [{ x: 195, y }]
      return tools.send('Input.dispatchTouchEvent', { type, timestamp: start + ms / 1000, touchPoints })
    }
    const touches = [touch('touchStart', 780, 0)]
    for (let move = 1; move <= 10; move++) touches.push(touch('touchMove', 780 - move * 60, move * 10))
    await Promise.all([...touches, touch('touchEnd', 0, 101)])
    await page.waitForTimeout(900)
  }

  const frames: Frame[] = await page.evaluate('frames')
  const moving = frames.filter(frame => frame.scrolled)
  return {
    blankFrames: moving.filter(({ hole }) => hole > STRIP).length,
    percentInTime: (100 * moving.filter(({ ms }) => ms <= FRAME_MS).length) / moving.length,
    mostElements: Math.max(...frames.map(({ elements }) => elements)),
  }
}
