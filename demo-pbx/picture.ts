import { deflateSync } from 'node:zlib'

type Colour = [red: number, green: number, blue: number, opacity?: number]

/** A PNG with a head and shoulders on a coloured ground, so that everybody has a face of their own. */
export function drawPortrait(seed: number, size = 120) {
  const hue = seed % 360
  const ground = colour(hue, 0.45, 0.75)
  const person = colour((hue + 160) % 360, 0.4, 0.4)
  return encodePng(size, size, (x, y) => {
    const [across, down] = [x / size - 0.5, y / size]
    const isHead = across ** 2 + (down - 0.38) ** 2 < 0.032
    const isBody = (across / 0.34) ** 2 + ((down - 1) / 0.36) ** 2 < 1
    return isHead || isBody ? person : ground
  })
}

/** Hills under the sun, for news. */
export function drawLandscape(seed: number, width = 780, height = 374) {
  const hue = seed % 360
  const [sky, sun, far, near] = [
    colour(hue, 0.6, 0.85),
    colour(45, 0.9, 0.75),
    colour(hue, 0.35, 0.6),
    colour(hue, 0.4, 0.4),
  ]
  return encodePng(width, height, (x, y) => {
    const [across, down] = [x / height, y / height]
    if (down > 0.75 + 0.1 * Math.sin(across * 2 + seed)) return near
    if (down > 0.6 + 0.12 * Math.sin(across * 3 + seed * 2)) return far
    return Math.hypot(across - 1.4, down - 0.3) < 0.14 ? sun : sky
  })
}

/** Rows of each letter, "#" for a dot. */
const letters: Record<string, string[]> = {
  a: [' ## ', '#  #', '####', '#  #', '#  #'],
  n: ['#  #', '## #', '# ##', '#  #', '#  #'],
  o: [' ## ', '#  #', '#  #', '#  #', ' ## '],
  r: ['### ', '#  #', '### ', '# # ', '#  #'],
  t: ['####', ' ## ', ' ## ', ' ## ', ' ## '],
}

/** A word in big dots on a clear ground, 130 × 30 points large. */
export function drawLogo(word: string, isDark: boolean) {
  const ink = isDark ? colour(210, 0.5, 0.8) : colour(210, 0.6, 0.35)
  const dot = 15
  return encodePng(390, 90, (x, y) => {
    const [column, row] = [Math.floor(x / dot), Math.floor(y / dot)]
    const isInk = letters[word[Math.floor(column / 5)] ?? '']?.[row]?.[column % 5] === '#'
    return isInk ? ink : [0, 0, 0, 0]
  })
}

function encodePng(width: number, height: number, colourAt: (x: number, y: number) => Colour) {
  const rowLength = 1 + width * 4
  const rows = Buffer.alloc(height * rowLength)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const [red, green, blue, opacity = 255] = colourAt(x, y)
      rows.set([red, green, blue, opacity], y * rowLength + 1 + x * 4)
    }
  }
  const size = Buffer.alloc(13)
  size.writeUInt32BE(width, 0)
  size.writeUInt32BE(height, 4)
  size.set([8, 6], 8) // eight bits for each of red, green, blue and opacity
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a])
  return Buffer.concat([
    signature,
    chunk('IHDR', size),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data])
  const frame = Buffer.alloc(body.length + 8)
  frame.writeUInt32BE(data.length, 0)
  body.copy(frame, 4)
  frame.writeUInt32BE(checksum(body), body.length + 4)
  return frame
}

function checksum(data: Buffer) {
  let sum = 0xffffffff
  for (const byte of data) {
    sum ^= byte
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0)
  }
  return ~sum >>> 0
}

function colour(hue: number, saturation: number, lightness: number): Colour {
  const part = (shift: number) => {
    const position = (shift + hue / 30) % 12
    const distance = Math.max(-1, Math.min(position - 3, 9 - position, 1))
    return Math.round(255 * (lightness - saturation * Math.min(lightness, 1 - lightness) * distance))
  }
  return [part(0), part(8), part(4)]
}
