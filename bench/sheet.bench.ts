import type { CDPSession, Page } from '@playwright/test'
import { print, withStage } from './browser'

const FRAME_MS = 25
const TIMES = 5

type Point = [x: number, y: number]

/** Moves a finger in steps of a frame; its times are given, so that a busy machine doesn't slow it down. */
async function drag(tools: CDPSession, [fromX, fromY]: Point, [toX, toY]: Point, ms: number) {
  const start = Date.now() / 1000
  const steps = Math.round(ms / 16)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) => {
    const x = fromX + ((toX - fromX) * step) / steps
    const y = fromY + ((toY - fromY) * step) / steps
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y }]
    return tools.send('Input.dispatchTouchEvent', { type, timestamp: start + (step * 16) / 1000, touchPoints })
  }
  await touch('touchStart', 0)
  for (let step = 1; step <= steps; step++) {
    await touch('touchMove', step)
    await new Promise(resolve => setTimeout(resolve, start * 1000 + step * 16 - Date.now()))
  }
  await touch('touchEnd', steps)
}

/** The share of the frames that came in time while something was done. */
async function watch(page: Page, name: string, act: () => Promise<unknown>) {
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

void withStage(async ({ url, exchange, openPage }) => {
  const page = await openPage()
  const tools = await page.context().newCDPSession(page)
  const rest = () => page.waitForTimeout(600)
  // The recordings of the gallery lie at the address that the build names.
  await page.route('http://localhost:8090/**', async route => {
    const response = await route.fetch({ url: route.request().url().replace(':8090', `:${exchange.port}`) })
    await route.fulfill({ response })
  })
  await page.goto(`${url}/?gallery`)
  await page.getByTestId('gallery-Card sheet').tap()
  await page.getByTestId('call-3').waitFor()
  await page.waitForTimeout(1000)

  const open = async () => {
    await page.getByTestId('call-3').tap()
    await page.getByTestId('swiper-shown').waitFor()
    await rest()
  }
  await open() // fetches the sheet
  await page.getByTestId('swiper-close').tap()
  await rest()

  print(`Card sheet before a list of 5,000 rows: frames within ${FRAME_MS} ms`, 95, '% wanted')
  await watch(page, 'opened', open)
  await watch(page, 'dragged down, not far enough', async () => {
    for (let time = 0; time < TIMES; time++) {
      await drag(tools, [195, 400], [195, 480], 250)
      await rest()
    }
  })
  await watch(page, 'playing', async () => {
    await page.getByTestId('player-play').tap()
    await page.waitForTimeout(4000)
  })
  await watch(page, 'swiped to the next card', async () => {
    for (let time = 0; time < TIMES; time++) {
      await drag(tools, [330, 500], [90, 500], 150)
      await rest()
    }
  })
  const cards = page.getByTestId('swiper-card').getByRole('heading', { includeHidden: true })
  print('  cards drawn', await cards.count(), '', 3)
  await watch(page, 'flicked away', async () => {
    await drag(tools, [195, 400], [195, 600], 100)
    await page.getByTestId('swiper-card').waitFor({ state: 'detached' })
  })
})
