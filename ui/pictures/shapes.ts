import type { ColorKey } from '@/theme/types'

/** A part of a picture; the theme in force gives its colour. */
export interface Part {
  path: string
  color: ColorKey
  opacity?: number
  line?: number
}

const round = (value: number) => Math.round(value * 10) / 10

/** The path of a rectangle with round corners. */
export function rect(x: number, y: number, width: number, height: number, radius = 0) {
  const arc = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`
  const across = width - 2 * radius
  const down = height - 2 * radius
  return (
    `M${x + radius} ${y}h${across}${arc(radius, radius)}v${down}${arc(-radius, radius)}` +
    `h${-across}${arc(-radius, -radius)}v${-down}${arc(radius, -radius)}z`
  )
}

export const circle = (x: number, y: number, radius: number) =>
  rect(x - radius, y - radius, 2 * radius, 2 * radius, radius)

/** Part of a circle's line, between two shares of a full turn that begins at the top. */
export function arc(x: number, y: number, radius: number, from: number, to: number) {
  const at = (share: number) => {
    const angle = 2 * Math.PI * share
    return `${round(x + radius * Math.sin(angle))} ${round(y - radius * Math.cos(angle))}`
  }
  return `M${at(from)}A${radius} ${radius} 0 ${to - from > 0.5 ? 1 : 0} 1 ${at(to)}`
}

/** A white card with its soft shadow. */
export const card = (x: number, y: number, width: number, height: number): Part[] => [
  { path: rect(x, y + 8, width, height, 16), color: 'MAIN', opacity: 0.1 },
  { path: rect(x, y, width, height, 16), color: 'BACKGROUND_POPUP' },
  { path: rect(x, y, width, height, 16), color: 'MAIN', opacity: 0.15, line: 1.5 },
]

export function star(x: number, y: number, radius: number) {
  const points = Array.from({ length: 10 }, (_, index) => {
    const angle = (Math.PI * index) / 5
    const distance = index % 2 ? radius * 0.5 : radius
    return `${round(x + distance * Math.sin(angle))} ${round(y - distance * Math.cos(angle))}`
  })
  return `M${points.join('L')}z`
}

/** A line of text, seen from afar. */
export const words = (x: number, y: number, width: number, color: ColorKey = 'MIST15'): Part => ({
  path: rect(x, y, width, 8, 4),
  color,
})

/** A telephone receiver, lying in a circle of this radius. */
export function handset(x: number, y: number, size: number, color: ColorKey): Part[] {
  const at = (dx: number, dy: number) => `${round(x + dx * size)} ${round(y + dy * size)}`
  return [
    { path: `M${at(-0.42, -0.38)}Q${at(-0.3, 0.3)} ${at(0.38, 0.42)}`, color, line: round(size * 0.24) },
    { path: `M${at(-0.44, -0.42)}L${at(-0.34, -0.16)}`, color, line: round(size * 0.36) },
    { path: `M${at(0.42, 0.44)}L${at(0.16, 0.34)}`, color, line: round(size * 0.36) },
  ]
}

/** Somebody's head and shoulders in a circle. */
export const person = (x: number, y: number, radius: number, color: ColorKey): Part[] => [
  { path: circle(x, y, radius), color },
  { path: circle(x, y - radius * 0.22, round(radius * 0.32)), color: 'WHITE' },
  {
    path: `M${round(x - radius * 0.56)} ${round(y + radius * 0.56)}a${round(radius * 0.56)} ${round(radius * 0.46)} 0 0 1 ${round(radius * 1.12)} 0z`,
    color: 'WHITE',
  },
]

/** The light ground that every picture stands on. */
export const ground = (path: string): Part => ({ path, color: 'MAIN', opacity: 0.08 })

/** Little things around, so that the picture doesn't stand alone. */
export const sparks = (...places: [x: number, y: number, size: number][]): Part[] =>
  places.map(([x, y, size], index) =>
    index % 2
      ? { path: circle(x, y, size), color: 'BUTTON', opacity: 0.5 }
      : { path: circle(x, y, size), color: 'MAIN', opacity: 0.35, line: 3 },
  )
