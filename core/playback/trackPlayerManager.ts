import icon from '@/assets/images/app.png'
import { findImageAddress } from '@/platform/imageAddress'
import { player } from '@/platform/player'
import { silence } from '@/platform/player/playerState'
import type { PlayerState, Sound } from '@/platform/player/types'

const isSame = (one: Sound, other: Sound) => (one.id ?? one.url) === (other.id ?? other.url)

/** The lock screen shows the app's picture. */
function load(sound: Sound) {
  if (TrackPlayerManager.stateOf(sound) === silence) player.load({ artwork: findImageAddress(icon), ...sound })
}

/** What every screen plays its sounds with. There is one at a time: another one takes its place. */
export const TrackPlayerManager = {
  /** How far this sound is; silence while another one is loaded. */
  stateOf(sound: Sound): PlayerState {
    const { state } = player
    return state.sound && isSame(state.sound, sound) ? state : silence
  },

  /** Calls the listener with each change, while playing every 100 ms. Returns the way to stop. */
  subscribe: (listener: () => void) => player.subscribe(listener),

  /** Goes on where the sound was left, else starts it. */
  playOneTrack(sound: Sound, rate = 1) {
    load(sound)
    player.setRate(rate)
    player.play()
  },

  /** Brings the sound to a position, in seconds. One that wasn't loaded waits there. */
  seekTo(sound: Sound, position: number) {
    load(sound)
    player.seekTo(position)
  },

  setRate: (rate: number) => player.setRate(rate),

  pause: () => player.pause(),

  /** Ends the sound and forgets it. */
  clear() {
    if (player.state.sound) player.clear()
  },
}
