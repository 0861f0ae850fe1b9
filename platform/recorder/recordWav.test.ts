import type { StartRecording } from './types'

/** A microphone that can only hear 48,000 samples a second, and a file in memory. */
const mockDevice = {
  hear: (_buffer: { data: ArrayBuffer; sampleRate: number }) => {},
  isListening: false,
  bytes: [] as number[],
}

jest.mock('expo-audio', () => ({
  AudioModule: {
    AudioStream: class {
      addListener(_event: string, hear: typeof mockDevice.hear) {
        mockDevice.hear = hear
        return { remove() {} }
      }
      start = () => (mockDevice.isListening = true)
      stop = () => (mockDevice.isListening = false)
      release() {}
    },
  },
}))

jest.mock('expo-file-system', () => ({
  Paths: {},
  FileMode: {},
  File: class {
    uri = 'file:///recording.wav'
    get size() {
      return mockDevice.bytes.length
    }
    create() {}
    open = () => ({
      offset: 0,
      writeBytes(bytes: Uint8Array) {
        mockDevice.bytes.splice(this.offset, bytes.length, ...bytes)
        this.offset += bytes.length
      },
      close() {},
    })
  },
}))

const { recordWav } = jest.requireActual<{ recordWav: StartRecording }>('./recordWav.native')

test('what a phone hears becomes a whole wav file of 16,000 samples a second', async () => {
  const { stop } = await recordWav('09:05')
  const second = Int16Array.from({ length: 48_000 }, (_, index) => (index < 24_000 ? 1000 : -1000))
  for (const half of [second.slice(0, 24_000), second.slice(24_000)]) {
    mockDevice.hear({ data: half.buffer, sampleRate: 48_000 })
  }
  const file = await stop()
  expect(file).toEqual({ uri: 'file:///recording.wav', name: '09:05.wav', type: 'audio/x-wav', size: 44 + 32_000 })

  const wav = new DataView(Uint8Array.from(mockDevice.bytes).buffer)
  const text = (from: number, to: number) => String.fromCharCode(...mockDevice.bytes.slice(from, to))
  expect([text(0, 4), wav.getUint32(4, true), text(8, 16)]).toEqual(['RIFF', file.size - 8, 'WAVEfmt '])
  expect([wav.getUint32(24, true), text(36, 40), wav.getUint32(40, true)]).toEqual([16_000, 'data', 32_000])
  expect([wav.getInt16(44, true), wav.getInt16(file.size - 2, true)]).toEqual([1000, -1000])
  expect(mockDevice.isListening).toBe(false)
})
