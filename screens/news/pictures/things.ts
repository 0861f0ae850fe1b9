import type { ColorKey } from '@/theme/types'
import { circle, handset, person, rect, words, type Part } from '@/ui/pictures/shapes'

/** Things that several pictures show. Each picture stands in a square of 360 by 360. */

/** A phone; what is on its screen is drawn over it. */
export const phone = (x: number, y: number, width: number, height: number): Part[] => [
  { path: rect(x, y + 10, width, height, 28), color: 'MAIN', opacity: 0.12 },
  { path: rect(x, y, width, height, 28), color: 'BACKGROUND_POPUP' },
  { path: rect(x, y, width, height, 28), color: 'MAIN', opacity: 0.3, line: 4 },
  { path: rect(x + width / 2 - 16, y + 11, 32, 5, 2.5), color: 'MIST15' },
]

/** A call in a list: its direction, who, and when. */
export const call = (x: number, y: number, width: number, color: ColorKey): Part[] => [
  { path: circle(x + 12, y + 12, 12), color, opacity: 0.15 },
  ...handset(x + 12, y + 12, 11, color),
  words(x + 34, y + 1, width * 0.46),
  words(x + 34, y + 15, width * 0.28, 'MIST10'),
  words(x + width - 24, y + 1, 24, 'MIST10'),
]

/** An employee in a list. */
export const employee = (x: number, y: number, width: number, color: ColorKey, status?: ColorKey): Part[] => [
  ...person(x + 14, y + 14, 14, color),
  ...(status ? [dot(x + 25, y + 25, 5, status)].flat() : []),
  words(x + 38, y + 3, width * 0.45),
  words(x + 38, y + 17, width * 0.3, 'MIST10'),
]

/** A little light with a rim, as on a status. */
export const dot = (x: number, y: number, radius: number, color: ColorKey): Part[] => [
  { path: circle(x, y, radius + 2), color: 'BACKGROUND_POPUP' },
  { path: circle(x, y, radius), color },
]

/** A round sign with something in it. */
export const badge = (x: number, y: number, radius: number, color: ColorKey, ...content: Part[]): Part[] => [
  { path: circle(x, y + 5, radius), color, opacity: 0.2 },
  { path: circle(x, y, radius), color },
  ...content,
]

export const stroke = (path: string, color: ColorKey, line: number, opacity?: number): Part => ({
  path,
  color,
  line,
  opacity,
})

/** "Not allowed", in white. */
export const ban = (x: number, y: number, radius: number, color: ColorKey = 'WHITE'): Part[] => [
  stroke(circle(x, y, radius), color, radius * 0.28),
  stroke(`M${x - radius * 0.68} ${y - radius * 0.68}L${x + radius * 0.68} ${y + radius * 0.68}`, color, radius * 0.28),
]

/** The sound of a recording; the first ones have been played. */
export const wave = (x: number, y: number, heights: readonly number[], played: number, color: ColorKey = 'MAIN') =>
  heights.map((height, index): Part => ({
    path: rect(x + index * 11, y - height / 2, 6, height, 3),
    color: index < played ? color : 'MIST15',
  }))
