import { controlFromOutside, showOutside } from './mediaSession'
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
const element = new Audio()
element.preservesPitch = true

/** The element itself tells its position only four times a second. */
let ticking: ReturnType<typeof setInterval> | undefined

function follow() {
  if (!state.current.sound) return
  const isPlaying = !element.paused && !element.ended && !element.error
  clearInterval(ticking)
  if (isPlaying) ticking = setInterval(() => state.change({ position: element.currentTime }), POSITION_INTERVAL_MS)
  state.change({
    isPlaying,
    position: element.ended ? 0 : element.currentTime,
    duration: knownLength(element.duration),
    isFinished: element.ended,
  })
  showOutside(state.current, element.playbackRate)
}

for (const event of ['play', 'pause', 'ended', 'durationchange', 'seeked', 'error', 'ratechange']) {
  element.addEventListener(event, follow)
}

export const player: Player = {
  get state() {
    return state.current
  },
  subscribe: state.subscribe,
  load(sound) {
    element.src = sound.url
    state.change({ ...silence, sound })
    controlFromOutside(player)
  },
  play() {
    if (element.error) loadAgain(player)
    if (state.current.sound) void element.play().catch(follow)
  },
  pause: () => element.pause(),
  seekTo(seconds) {
    if (!state.current.sound) return
    element.currentTime = Math.max(0, seconds)
    state.change({ position: element.currentTime, isFinished: false }) // the next jump may come before the sound is there
  },
  setRate(rate) {
    element.defaultPlaybackRate = rate // a sound that is loaded later starts with it
    element.playbackRate = rate
  },
  clear() {
    clearInterval(ticking)
    element.pause()
    element.removeAttribute('src')
    element.load()
    state.change({ ...silence, sound: undefined })
    showOutside(state.current, 1)
  },
}

export const findDuration: FindDuration = url =>
  new Promise(resolve => {
    const probe = new Audio()
    const finish = () => {
      clearTimeout(limit)
      resolve(knownLength(probe.duration) || undefined)
      probe.removeAttribute('src')
    }
    const limit = setTimeout(finish, FIND_DURATION_MS)
    probe.onloadedmetadata = finish
    probe.onerror = finish
    probe.preload = 'metadata'
    probe.src = url
  })
