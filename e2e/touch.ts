import type { CDPSession } from '@playwright/test'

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
