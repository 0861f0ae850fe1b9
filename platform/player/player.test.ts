import type { AudioStatus } from 'expo-audio'
import { player } from '.'

const mockSeeks: { seconds: number; arrive: () => void }[] = []
const mockDevice = {
  isLoaded: false,
  replace: () => {},
  ...Object.fromEntries(
    ['play', 'pause', 'setPlaybackRate', 'setActiveForLockScreen', 'removeAllListeners', 'remove', 'release'].map(
      name => [name, () => {}],
    ),
  ),
  seekTo: (seconds: number) => new Promise<void>(arrive => mockSeeks.push({ seconds, arrive })),
  addListener: (_event: string, listener: typeof mockTell) => (mockTell = listener),
}
let mockTell: (status: Partial<AudioStatus>) => void

const mockActivate = jest.fn().mockResolvedValue(undefined)

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: (isActive: boolean) => mockActivate(isActive),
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

test('the button turns at the press, however long the sound is on its way; in the end other apps get the sound back', () => {
  const waiting = { playing: false, timeControlStatus: 'waitingToPlayAtSpecifiedRate' }
  const paused = { playing: false, timeControlStatus: 'paused' }
  const after = (...statuses: Partial<AudioStatus>[]) => {
    statuses.forEach(status => mockTell(status))
    return player.state.isPlaying
  }
  player.load({ url: 'https://pbx.example/2.mp3' })
  player.play()
  expect(after()).toBe(true)
  expect(after(paused, waiting)).toBe(true)
  player.pause()
  expect(after(waiting)).toBe(false)

  player.play()
  expect(after({ playing: true }, waiting)).toBe(true)
  expect(after(paused)).toBe(false) // by a headset

  player.play()
  expect(after(waiting, { ...waiting, error: 'Not found' }, waiting)).toBe(false)

  player.clear()
  expect(mockActivate).toHaveBeenCalledWith(false)
})
