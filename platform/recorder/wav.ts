import type { SoundFormat } from './types'

export const wav: SoundFormat = { extension: 'wav', type: 'audio/x-wav' }

/** Enough for a voice: five minutes are 9.6 MB. */
export const SAMPLE_RATE = 16_000
const BYTES_A_SAMPLE = 2

/** Brings samples of a faster microphone down to our rate: each is the average of those it stands for. */
export function createSampler(microphoneRate: number) {
  let sum = 0
  let count = 0
  let progress = 0

  return (samples: Float32Array | Int16Array) => {
    const averages: number[] = []
    for (const sample of samples) {
      sum += sample
      count++
      progress += SAMPLE_RATE
      if (progress < microphoneRate) continue
      averages.push(sum / count)
      sum = count = 0
      progress -= microphoneRate
    }
    return averages
  }
}

/** What stands before so many bytes of samples of 16 bits. */
export function wavHeader(size: number): Uint8Array<ArrayBuffer> {
  const header = new DataView(new ArrayBuffer(44))
  const write = (offset: number, text: string) =>
    [...text].forEach((letter, index) => header.setUint8(offset + index, letter.charCodeAt(0)))

  write(0, 'RIFF')
  header.setUint32(4, 36 + size, true)
  write(8, 'WAVEfmt ')
  header.setUint32(16, 16, true) // length of the format
  header.setUint16(20, 1, true) // plain samples
  header.setUint16(22, 1, true) // one channel
  header.setUint32(24, SAMPLE_RATE, true)
  header.setUint32(28, SAMPLE_RATE * BYTES_A_SAMPLE, true)
  header.setUint16(32, BYTES_A_SAMPLE, true)
  header.setUint16(34, BYTES_A_SAMPLE * 8, true)
  write(36, 'data')
  header.setUint32(40, size, true)
  return new Uint8Array(header.buffer)
}
