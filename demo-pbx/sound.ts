/** Recordings are made while they are played: two voices that hum in turns, as if somebody talked. */
const RATE = 8000
const HEADER = 44
const BYTES = 2

export const soundSize = (seconds: number) => HEADER + Math.round(seconds * RATE) * BYTES

/** Bytes from `start` up to, but not including, `end` of a WAV file. */
export function* readSound(seconds: number, seed: number, start: number, end: number): Generator<Buffer> {
  if (start < HEADER) yield makeHeader(seconds).subarray(start, end)
  const first = Math.max(start - HEADER, 0)
  const last = end - HEADER
  for (let from = first - (first % BYTES); from < last; from += CHUNK) {
    const samples = Buffer.alloc(Math.min(CHUNK, last - from + (last % BYTES)))
    for (let at = 0; at + 1 < samples.length; at += BYTES) samples.writeInt16LE(sampleAt((from + at) / BYTES, seed), at)
    yield samples.subarray(Math.max(first - from, 0), Math.min(CHUNK, last - from))
  }
}

const CHUNK = 64 * 1024

/** A syllable takes a quarter of a second; every few seconds the other voice goes on. */
function sampleAt(index: number, seed: number) {
  const time = index / RATE
  const syllable = Math.floor(time * 4)
  const within = time * 4 - syllable
  const random = noise(syllable + seed * 131)
  if (random < 0.15) return 0
  const pitch = (Math.floor(time / 5) % 2 ? 210 : 120) * (1 + random * 0.3)
  const loudness = Math.sin(Math.PI * within) ** 2 * 7000
  const phase = 2 * Math.PI * pitch * time
  return Math.round(loudness * (Math.sin(phase) + Math.sin(phase * 2) * 0.5 + Math.sin(phase * (4 + random * 4)) * 0.3))
}

const noise = (value: number) => Math.abs(Math.sin(value * 12.9898) * 43758.5453) % 1

function makeHeader(seconds: number) {
  const size = soundSize(seconds)
  const header = Buffer.alloc(HEADER)
  header.write('RIFF', 0)
  header.writeUInt32LE(size - 8, 4)
  header.write('WAVEfmt ', 8)
  header.writeUInt32LE(16, 16)
  header.writeUInt16LE(1, 20) // plain samples
  header.writeUInt16LE(1, 22) // one channel
  header.writeUInt32LE(RATE, 24)
  header.writeUInt32LE(RATE * BYTES, 28)
  header.writeUInt16LE(BYTES, 32)
  header.writeUInt16LE(BYTES * 8, 34)
  header.write('data', 36)
  header.writeUInt32LE(size - HEADER, 40)
  return header
}
