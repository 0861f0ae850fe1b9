/** All drawings share the box of the Material Symbols: 960 wide and high, its lower left corner at 0, 0. */
export const SIZE = 960
export const MIDDLE = SIZE / 2

interface Place {
  scale?: number
  x?: number
  y?: number
}

type Axis = 'x' | 'y'

/** What the numbers of a command mean. */
const AXES: Record<string, Axis[]> = { q: ['x', 'y', 'x', 'y'], h: ['x'], v: ['y'] }

/** Scales a path about the middle of the box, then moves it, all in short whole numbers. It understands no arcs. */
export function place(path: string, { scale = 1, x = 0, y = 0 }: Place = {}): string {
  const put = {
    x: (value: number) => Math.round((value - MIDDLE) * scale + MIDDLE + x),
    y: (value: number) => Math.round((value + MIDDLE) * scale - MIDDLE + y),
  }
  let pen = { x: 0, y: 0 }
  let start = pen
  let placed = ''

  for (const [, letter = '', values = ''] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    let command = letter.toLowerCase()
    const isRelative = letter === command
    const axes = AXES[command] ?? ['x', 'y']
    const numbers = (values.match(/-?\d*\.?\d+/g) ?? []).map(Number)

    while (numbers.length > 0) {
      const from = pen
      const isFirst = placed === ''
      pen = { ...from }
      const steps = axes.map(axis => {
        pen[axis] = (numbers.shift() ?? 0) + (isRelative ? from[axis] : 0)
        return put[axis](pen[axis]) - (isFirst ? 0 : put[axis](from[axis]))
      })
      placed += (isFirst ? 'M' : command) + steps.join(' ').replaceAll(' -', '-')
      if (command === 'm') {
        start = pen
        command = 'l'
      }
    }
    if (command === 'z') {
      pen = start
      placed += 'z'
    }
  }
  return placed
}

export const disc = (x: number, y: number, radius: number) => drawCircle(x, y, radius, 1)

export const ring = (x: number, y: number, radius: number, width: number) =>
  drawCircle(x, y, radius + width / 2, 1) + drawCircle(x, y, radius - width / 2, 0)

/** Turned the other way, a circle is a hole. */
function drawCircle(x: number, y: number, radius: number, turn: 0 | 1) {
  const half = (width: number) => `a${radius} ${radius} 0 1 ${turn} ${width} 0`
  return `M${x - radius} ${y}${half(2 * radius)}${half(-2 * radius)}Z`
}

interface Stroke {
  width?: number
  isRound?: boolean
}

/** A line through points given as x, y, x, y …, with round ends or pointed corners. */
export function line(points: number[], { width = 60, isRound = true }: Stroke = {}): string {
  const pieces = []
  for (let index = 0; index + 3 < points.length; index += 2) {
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = points.slice(index)
    pieces.push(drawPiece(x1, y1, x2, y2, width / 2, isRound))
  }
  return pieces.join('')
}

function drawPiece(x1: number, y1: number, x2: number, y2: number, half: number, isRound: boolean) {
  const length = Math.hypot(x2 - x1, y2 - y1)
  const alongX = ((x2 - x1) / length) * half
  const alongY = ((y2 - y1) / length) * half
  const reach = isRound ? 0 : 1
  const corner = (x: number, y: number, end: 1 | -1, side: 1 | -1) =>
    `${Math.round(x + end * reach * alongX + side * alongY)} ${Math.round(y + end * reach * alongY - side * alongX)}`
  const turn = isRound ? `A${half} ${half} 0 0 1 ` : 'L'
  return (
    `M${corner(x1, y1, -1, -1)}${turn}${corner(x1, y1, -1, 1)}` +
    `L${corner(x2, y2, 1, 1)}${turn}${corner(x2, y2, 1, -1)}Z`
  )
}
