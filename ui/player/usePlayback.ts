import { useSyncExternalStore } from 'react'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import type { PlayerState, Sound } from '@/platform/player/types'

/** Follows one fact about a sound. The component is drawn anew only when that fact changes. */
export function usePlayback<Fact extends string | number | boolean>(sound: Sound, read: (state: PlayerState) => Fact) {
  const readNow = () => read(TrackPlayerManager.stateOf(sound))
  return useSyncExternalStore(TrackPlayerManager.subscribe, readNow, readNow)
}
