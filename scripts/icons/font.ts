import { readFileSync } from 'node:fs'

type Point = { x: number; y: number; isOnCurve: boolean }

export interface Glyph {
  contours: Point[][]
  /** How far the next letter stands from this one. */
  advance: number
}

/** Reads the outlines of a TrueType font, as far as Roboto's letters need it. */
export function openFont(file: string): (character: string) => Glyph {
  const font = readFileSync(file)
  const tables = new Map<string, number>()
  for (let at = 12; at < 12 + 16 * font.readUInt16BE(4); at += 16) {
    tables.set(font.toString('latin1', at, at + 4), font.readUInt32BE(at + 8))
  }
  const table = (name: string) => tables.get(name) ?? 0
  const findGlyph = readCharacters(font, table('cmap'))
  const advances = font.readUInt16BE(table('hhea') + 34)

  const glyphStart = (glyph: number) => table('glyf') + 2 * font.readUInt16BE(table('loca') + 2 * glyph)

  function readContours(glyph: number): Point[][] {
    const start = glyphStart(glyph)
    const count = font.readInt16BE(start)
    // A Cyrillic letter that looks like a Latin one only names it.
    return count < 0 ? readContours(font.readUInt16BE(start + 12)) : readPoints(font, start, count)
  }

  return character => {
    const glyph = findGlyph(character)
    return {
      contours: readContours(glyph),
      advance: font.readUInt16BE(table('hmtx') + 4 * Math.min(glyph, advances - 1)),
    }
  }
}

/** The font's table from characters to glyphs: ranges, each with an offset or a list of its own. */
function readCharacters(font: Buffer, cmap: number) {
  const start = cmap + font.readUInt32BE(cmap + 8)
  const size = font.readUInt16BE(start + 6)
  const field = (column: number, range: number) => start + 14 + column * size + range + (column > 0 ? 2 : 0)

  return (character: string) => {
    const code = character.charCodeAt(0)
    let range = 0
    while (font.readUInt16BE(field(0, range)) < code) range += 2
    const first = font.readUInt16BE(field(1, range))
    const shift = font.readUInt16BE(field(2, range))
    const list = font.readUInt16BE(field(3, range))
    if (code < first) throw new Error(`The font has no "${character}".`)
    return list ? font.readUInt16BE(field(3, range) + list + 2 * (code - first)) : (code + shift) & 0xffff
  }
}

const ON_CURVE = 1
const REPEATS = 8
const X = { isShort: 2, isSameOrPositive: 16 }
const Y = { isShort: 4, isSameOrPositive: 32 }

function readPoints(font: Buffer, start: number, contourCount: number): Point[][] {
  const ends = Array.from({ length: contourCount }, (_, index) => font.readUInt16BE(start + 10 + 2 * index) + 1)
  const count = ends.at(-1) ?? 0
  let at = start + 10 + 2 * contourCount
  at += 2 + font.readUInt16BE(at)

  const flags: number[] = []
  while (flags.length < count) {
    const flag = font.readUInt8(at++)
    const times = flag & REPEATS ? font.readUInt8(at++) + 1 : 1
    for (let index = 0; index < times; index++) flags.push(flag)
  }

  function readAxis({ isShort, isSameOrPositive }: typeof X) {
    let value = 0
    return flags.map(flag => {
      if (flag & isShort) value += flag & isSameOrPositive ? font.readUInt8(at++) : -font.readUInt8(at++)
      else if (!(flag & isSameOrPositive)) value += font.readInt16BE((at += 2) - 2)
      return value
    })
  }
  const xs = readAxis(X)
  const ys = readAxis(Y)

  const points = flags.map((flag, index) => ({
    x: xs[index] ?? 0,
    y: ys[index] ?? 0,
    isOnCurve: (flag & ON_CURVE) > 0,
  }))
  return ends.map((end, index) => points.slice(ends[index - 1] ?? 0, end))
}
