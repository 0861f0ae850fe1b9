import { useEffect } from 'react'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'

/** What is playing stops when there is another sound to hear, and when the component goes. */
export function useSilence(sound: string) {
  useEffect(() => {
    TrackPlayerManager.clear()
    return () => TrackPlayerManager.clear()
  }, [sound])
}
