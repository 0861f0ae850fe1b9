import { deflateSync } from 'node:zlib'

type Colour = [red: number, green: number, blue: number]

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

function encodePng(width: number, height: number, colourAt: (x: number, y: number) => Colour) {
  const rows = Buffer.alloc(height * (1 + width * 3))
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) rows.set(colourAt(x, y), y * (1 + width * 3) + 1 + x * 3)
  }
  const size = Buffer.alloc(13)
  size.writeUInt32BE(width, 0)
  size.writeUInt32BE(height, 4)
  size.set([8, 2], 8) // eight bits for each of red, green and blue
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
