import { JUMP_SECONDS } from './playerState'
import type { Player, PlayerState } from './types'

/** Lets headsets, media keys and the lock screen steer the player. */
export function controlFromOutside(player: Player) {
  const session = navigator.mediaSession
  if (!session) return

  const jump = (seconds: number) => player.seekTo(player.state.position + seconds)
  session.setActionHandler('play', () => player.play())
  session.setActionHandler('pause', () => player.pause())
  session.setActionHandler('stop', () => player.pause())
  session.setActionHandler('seekto', ({ seekTime }) => seekTime !== undefined && player.seekTo(seekTime))
  session.setActionHandler('seekforward', ({ seekOffset }) => jump(seekOffset ?? JUMP_SECONDS))
  session.setActionHandler('seekbackward', ({ seekOffset }) => jump(-(seekOffset ?? JUMP_SECONDS)))
}

/** Tells those controls what is played and how far it is. */
export function showOutside({ sound, isPlaying, position, duration }: PlayerState, playbackRate: number) {
  const session = navigator.mediaSession
  if (!session) return

  const artwork = sound?.artwork ? [{ src: sound.artwork }] : []
  session.metadata = sound ? new MediaMetadata({ title: sound.title, artist: sound.artist, artwork }) : null
  session.playbackState = sound ? (isPlaying ? 'playing' : 'paused') : 'none'
  if (duration) session.setPositionState({ duration, playbackRate, position: Math.min(position, duration) })
}
