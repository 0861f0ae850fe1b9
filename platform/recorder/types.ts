import type { LocalFile } from '../files/types'

export interface Recording {
  /** Lets the microphone go and gives what it has heard. */
  stop: () => Promise<LocalFile>
}

/** Records from now on, under this name and the extension of its format. Fails when the microphone can't be had. */
export type StartRecording = (name: string) => Promise<Recording>

/** What recordings are on this device. */
export interface SoundFormat {
  extension: 'wav' | 'm4a'
  type: string
}
