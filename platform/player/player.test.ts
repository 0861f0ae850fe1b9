import type { AudioStatus } from 'expo-audio'
import { player } from '.'

const mockSeeks: { seconds: number; arrive: () => void }[] = []
const mockDevice = {
  isLoaded: false,
  pause: () => {},
  replace: () => {},
  seekTo: (seconds: number) => new Promise<void>(arrive => mockSeeks.push({ seconds, arrive })),
  addListener: (_event: string, listener: typeof mockTell) => (mockTell = listener),
}
let mockTell: (status: Partial<AudioStatus>) => void

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => mockDevice,
}))

test('a jump counts from where the last one leads, also while the device is still on its way there', async () => {
  const jump = () => player.seekTo(player.state.position + 15)
  player.load({ url: 'https://pbx.example/1.mp3' })
  jump()
  expect(mockSeeks).toEqual([])

  mockDevice.isLoaded = true
  mockTell({ currentTime: 0, duration: 60 })
  jump()
  mockTell({ currentTime: 0, duration: 60 })
  expect([player.state.position, mockSeeks.map(({ seconds }) => seconds)]).toEqual([30, [15, 30]])

  mockSeeks.forEach(({ arrive }) => arrive())
  await Promise.resolve()
  mockTell({ currentTime: 31, duration: 60 })
  expect(player.state.position).toBe(31)
})
