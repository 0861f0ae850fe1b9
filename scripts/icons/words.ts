import { root } from '../tools.mjs'
import { openFont, type Glyph } from './font'
import { MIDDLE, place } from './path'

const CAPITAL_HEIGHT = 1456

const openRoboto = (weight: string) =>
  openFont(`${root}/node_modules/@expo-google-fonts/roboto/${weight}/Roboto_${weight}.ttf`)
const medium = openRoboto('500Medium')
const bold = openRoboto('700Bold')

interface Writing {
  /** Of a capital letter. */
  height: number
  x?: number
  y?: number
  isBold?: boolean
}

/** Draws a word around x, y. */
export function write(word: string, { height, x = MIDDLE, y = -MIDDLE, isBold = false }: Writing): string {
  const scale = height / CAPITAL_HEIGHT
  const contours = setLetters(Array.from(word, isBold ? bold : medium))
  const xs = contours.flat().map(point => point.x)
  const middle = (Math.min(...xs) + Math.max(...xs)) / 2

  const setIn = (point: Point) => ({
    ...point,
    x: x + (point.x - middle) * scale,
    y: y + height / 2 - point.y * scale,
  })
  return place(contours.map(contour => draw(contour.map(setIn))).join(''))
}

type Point = Glyph['contours'][number][number]

function setLetters(glyphs: Glyph[]): Point[][] {
  let start = 0
  return glyphs.flatMap(({ contours, advance }) => {
    const left = start
    start += advance
    return contours.map(contour => contour.map(point => ({ ...point, x: point.x + left })))
  })
}

function draw(contour: Point[]): string {
  const points = addMissing(contour)
  const first = points.findIndex(point => point.isOnCurve)
  const inOrder = [...points.slice(first), ...points.slice(0, first + 1)]
  const steps = inOrder.map((point, index) => {
    const line = inOrder[index - 1]?.isOnCurve ? 'L' : ' '
    return `${index === 0 ? 'M' : point.isOnCurve ? line : 'Q'}${point.x} ${point.y}`
  })
  return `${steps.join('')}Z`
}

/** Between two points off the curve lies one on it that the font leaves out. */
function addMissing(contour: Point[]): Point[] {
  return contour.flatMap((point, index) => {
    const next = contour[(index + 1) % contour.length] ?? point
    if (point.isOnCurve || next.isOnCurve) return [point]
    return [point, { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, isOnCurve: true }]
  })
}
