import { useEffect, useRef, useState } from 'react'
import type { LocalFile } from '../files/types'
import { startRecording } from './startRecording'
import type { Recording } from './types'

export { soundFormat } from './startRecording'

/** Records from the microphone, which is let go when the component that records goes away. */
export function useRecorder() {
  const recording = useRef<Promise<Recording>>(undefined)
  const [startedAt, setStartedAt] = useState<number>()
  const [milliseconds, setMilliseconds] = useState(0)

  useEffect(() => () => void end(recording), [])

  useEffect(() => {
    if (!startedAt) return
    let frame = requestAnimationFrame(function follow() {
      setMilliseconds(Date.now() - startedAt)
      frame = requestAnimationFrame(follow)
    })
    return () => cancelAnimationFrame(frame)
  }, [startedAt])

  return {
    isRecording: !!startedAt,
    /** How long it has been recording. */
    milliseconds,
    /** False when the microphone can't be had. The file is called so, and ends in `soundFormat.extension`. */
    async start(name: string) {
      if (recording.current) return true
      const begun = (recording.current = startRecording(name))
      const isHeard = await begun.then(
        () => true,
        () => false,
      )
      if (recording.current === begun) {
        if (isHeard) setStartedAt(Date.now())
        else recording.current = undefined
      }
      return isHeard
    },
    /** Nothing when there is no recording, or none that could be kept. */
    stop() {
      setStartedAt(undefined)
      return end(recording)
    },
  }
}

async function end(recording: { current?: Promise<Recording> }): Promise<LocalFile | undefined> {
  const begun = recording.current
  recording.current = undefined
  try {
    return await (await begun)?.stop()
  } catch {
    return undefined
  }
}
