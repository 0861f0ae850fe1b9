import type { Player, PlayerState } from './types'

export const POSITION_INTERVAL_MS = 100
export const JUMP_SECONDS = 15
export const FIND_DURATION_MS = 25_000

export const silence: PlayerState = { isPlaying: false, position: 0, duration: 0, isFinished: false }

/** Keeps the state and tells the listeners of each change. */
export function createPlayerState() {
  const listeners = new Set<Parameters<Player['subscribe']>[0]>()
  const holder = {
    current: silence,
    change(part: Partial<PlayerState>) {
      holder.current = { ...holder.current, ...part }
      listeners.forEach(listener => listener(holder.current))
    },
    subscribe(listener: (state: PlayerState) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
  return holder
}

/** Streams have no length, and files none until their first bytes are here. */
export const knownLength = (seconds: number) => (Number.isFinite(seconds) && seconds > 0 ? seconds : 0)

/** A sound that couldn't be fetched, or only in part, goes on where it has stopped. */
export function loadAgain(player: Player) {
  const { sound, position } = player.state
  if (!sound) return
  player.load(sound)
  player.seekTo(position)
}
