import type { CDPSession, Page } from '@playwright/test'
import { print, withStage } from './browser'

const FLINGS = 5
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

/** Looks at the list after each frame, when everything that it drew is in place. */
function watchFrames() {
  const frames: Frame[] = []
  const list = document.querySelector('[data-testid=list]') as HTMLElement
  const scroller = list.firstElementChild as HTMLElement
  let last = performance.now()
  let lastTop = scroller.scrollTop

  const findHole = () => {
    const { top, bottom } = list.getBoundingClientRect()
    const rows = [...list.querySelectorAll('[data-testid=list-row]')].map(row => row.getBoundingClientRect())
    let covered = top
    let hole = 0
    for (const row of rows.sort((a, b) => a.top - b.top)) {
      hole = Math.max(hole, Math.min(row.top, bottom) - covered)
      covered = Math.max(covered, row.bottom)
    }
    return Math.max(hole, bottom - covered)
  }

  const afterFrame = new MessageChannel()
  afterFrame.port1.onmessage = ({ data: now }) => {
    const scrolled = scroller.scrollTop !== lastTop
    frames.push({ ms: now - last, scrolled, hole: findHole(), elements: list.getElementsByTagName('*').length })
    last = now
    lastTop = scroller.scrollTop
  }
  const onFrame = (now: number) => {
    afterFrame.port2.postMessage(now)
    requestAnimationFrame(onFrame)
  }
  requestAnimationFrame(onFrame)
  Object.assign(window, { frames })
}

/** A flick of the thumb; its times are given, so that a busy machine doesn't slow it down. */
async function fling(page: Page, tools: CDPSession) {
  const start = Date.now() / 1000
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y: number, ms: number) => {
    const touchPoints = type === 'touchEnd' ? [] : [{ x: 195, y }]
    return tools.send('Input.dispatchTouchEvent', { type, timestamp: start + ms / 1000, touchPoints })
  }
  const moves = Array.from({ length: 10 }, (_, index) => touch('touchMove', 720 - index * 60, index * 10 + 10))
  await Promise.all([touch('touchStart', 780, 0), ...moves, touch('touchEnd', 0, 101)])
  await page.waitForTimeout(900)
}

void withStage(async ({ url, openPage }) => {
  const page = await openPage()
  const tools = await page.context().newCDPSession(page)
  await page.goto(`${url}/?gallery`)
  await page.getByTestId('gallery-List').click()
  await page.getByTestId('list-row').first().waitFor()
  await page.waitForTimeout(1000)

  await page.evaluate(watchFrames)
  for (let count = 0; count < FLINGS; count++) await fling(page, tools)
  const frames = await page.evaluate(() => (window as unknown as { frames: Frame[] }).frames)
  const moving = frames.filter(frame => frame.scrolled)

  const inTime = moving.filter(({ ms }) => ms <= FRAME_MS).length / moving.length
  print('300,000 rows, fast fling: blank frames', moving.filter(({ hole }) => hole > STRIP).length, '', 0)
  print(`frames within ${FRAME_MS} ms`, 100 * inTime, '%   (at least 95)')
  print('page elements of the list', Math.max(...frames.map(({ elements }) => elements)), '', 400)
})
