import { createAudioPlayer, setAudioModeAsync, type AudioPlayer, type AudioStatus } from 'expo-audio'
import { quietly } from '../quietly'
import { AUDIO_MODE, giveSoundBack } from './audioMode'
import {
  FIND_DURATION_MS,
  POSITION_INTERVAL_MS,
  createPlayerState,
  knownLength,
  loadAgain,
  silence,
} from './playerState'
import type { FindDuration, Player } from './types'

const state = createPlayerState()
let device: AudioPlayer | undefined
let rate = 1
/** Where the sound is to go on. Until it is there the device tells the old place. */
let target: { seconds: number; isAskedFor?: boolean } | undefined
let hasFailed = false
/** The user has pressed "play", and the sound isn't there yet. */
let isStarting = false

function getDevice() {
  if (device) return device
  quietly(() => setAudioModeAsync(AUDIO_MODE))
  device = createAudioPlayer(null, { updateInterval: POSITION_INTERVAL_MS, keepAudioSessionActive: true })
  device.shouldCorrectPitch = true
  device.addListener('playbackStatusUpdate', follow)
  return device
}

/** iOS forgets a position that is asked for before the sound is there. */
function goToTarget() {
  const next = target
  if (!next || next.isAskedFor || !device?.isLoaded) return
  next.isAskedFor = true
  quietly(async () => {
    try {
      await device?.seekTo(next.seconds)
    } finally {
      if (target === next) target = undefined
    }
  })
}

function follow({ playing, timeControlStatus, currentTime, duration, didJustFinish, error }: AudioStatus) {
  if (!state.current.sound) return
  if (error) hasFailed = true
  if (playing || error) isStarting = false
  goToTarget()
  // iOS goes on by itself, but not with a sound that it couldn't load.
  const isHeldUp = !error && timeControlStatus === 'waitingToPlayAtSpecifiedRate'
  const isFinished = didJustFinish || (state.current.isFinished && !playing)
  state.change({
    isPlaying: isStarting || (isHeldUp ? state.current.isPlaying : playing && !didJustFinish),
    position: isFinished ? 0 : (target?.seconds ?? currentTime),
    duration: knownLength(duration),
    isFinished,
  })
}

/** Without the release a sound stays in memory, where the keys of a headset still reach it. */
function discard(unused: AudioPlayer) {
  unused.remove()
  unused.release()
}

export const player: Player = {
  get state() {
    return state.current
  },
  subscribe: state.subscribe,
  load(sound) {
    target = undefined
    hasFailed = false
    isStarting = false
    state.change({ ...silence, sound })
    getDevice().pause()
    getDevice().replace({ uri: sound.url })
  },
  play() {
    if (hasFailed) loadAgain(player)
    const { sound, isFinished } = state.current
    if (!sound) return
    const { title, artist, artwork: artworkUrl } = sound
    if (isFinished) player.seekTo(0)
    isStarting = true
    state.change({ isPlaying: true })
    getDevice().setPlaybackRate(rate, 'high')
    try {
      getDevice().play()
    } catch {
      return player.pause() // the system keeps the sound for itself, during a call for instance
    }
    getDevice().setActiveForLockScreen(
      true,
      { title, artist, artworkUrl },
      { showSeekForward: true, showSeekBackward: true },
    )
  },
  pause() {
    isStarting = false
    device?.pause()
    state.change({ isPlaying: false }) // of a sound that is still on its way the device tells nothing
  },
  seekTo(seconds) {
    if (!device || !state.current.sound) return
    target = { seconds: Math.max(0, seconds) }
    state.change({ position: target.seconds, isFinished: false })
    goToTarget()
  },
  setRate(next) {
    rate = next
    if (state.current.isPlaying) device?.setPlaybackRate(rate, 'high')
  },
  clear() {
    device?.removeAllListeners('playbackStatusUpdate')
    device?.pause()
    device?.setActiveForLockScreen(false)
    if (device) discard(device)
    device = undefined
    isStarting = false
    state.change({ ...silence, sound: undefined })
    giveSoundBack()
  },
}

export const findDuration: FindDuration = url =>
  new Promise(resolve => {
    const probe = createAudioPlayer({ uri: url })
    const finish = (duration?: number) => {
      clearInterval(looking)
      clearTimeout(limit)
      discard(probe)
      resolve(duration)
    }
    const looking = setInterval(() => {
      const duration = knownLength(probe.duration)
      if (duration) finish(duration)
    }, POSITION_INTERVAL_MS)
    const limit = setTimeout(finish, FIND_DURATION_MS)
  })
