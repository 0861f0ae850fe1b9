import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { findDuration } from '@/platform/player'
import type { Sound } from '@/platform/player/types'
import { usePlayback } from './usePlayback'

/** In seconds: the length of the loaded sound, else the one that was told, else what a look into the file tells. */
export function useDuration(audio: Sound, told: number | undefined, isDisabled: boolean) {
  const loaded = usePlayback(audio, state => state.duration)
  const [found, setFound] = useState<{ url: string; seconds?: number }>()
  const { url } = audio
  const isWanted = !told && !isDisabled

  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    void findDuration(url).then(seconds => isCurrent && setFound({ url, seconds }))
    return () => {
      isCurrent = false
    }
  }, [url, isWanted])

  return loaded || told || (found?.url === url && found.seconds) || 0
}

/** Tells once that it plays beyond its half, and again only after the sound has played to its end. */
export function useHalfPlayed(audio: Sound, duration: number, onHalfPlayed?: () => void) {
  const isPastHalf = usePlayback(
    audio,
    ({ position, isPlaying }) => isPlaying && duration > 0 && position > duration / 2,
  )
  const isFinished = usePlayback(audio, state => state.isFinished)
  const toldOf = useRef<string>(undefined)
  const tell = useEffectEvent(() => onHalfPlayed?.())

  useEffect(() => {
    if (isFinished) toldOf.current = undefined
    else if (isPastHalf && toldOf.current !== audio.url) {
      toldOf.current = audio.url
      tell()
    }
  }, [isPastHalf, isFinished, audio.url])
}
