import type { CDPSession, Page } from '@playwright/test'
import { print } from './browser'

export const FRAME_MS = 25

export type Point = [x: number, y: number]

/**
 * Moves a finger in steps of a frame, after it has rested for a while if it has to. Its times are given, so that a busy
 * machine doesn't slow it down.
 */
export async function drag(tools: CDPSession, [fromX, fromY]: Point, [toX, toY]: Point, ms: number, rest = 0) {
  const start = (Date.now() + rest) / 1000
  const steps = Math.round(ms / 16)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) => {
    const way = Math.max(0, step) / steps
    const x = fromX + (toX - fromX) * way
    const y = fromY + (toY - fromY) * way
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y }]
    return tools.send('Input.dispatchTouchEvent', { type, timestamp: start + (step * 16) / 1000, touchPoints })
  }
  await touch('touchStart', -rest / 16)
  await new Promise(resolve => setTimeout(resolve, rest))
  for (let step = 1; step <= steps; step++) {
    await touch('touchMove', step)
    await new Promise(resolve => setTimeout(resolve, start * 1000 + step * 16 - Date.now()))
  }
  await touch('touchEnd', steps)
}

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
