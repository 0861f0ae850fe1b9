export interface Sound {
  /** Tells one sound from another; without it their addresses do. */
  id?: string | number
  url: string
  /** Shown with the controls on the lock screen. */
  title?: string
  artist?: string
  /** Address of a picture for the lock screen. */
  artwork?: string
}

/** Positions and lengths are in seconds. */
export interface PlayerState {
  /** Absent while nothing is loaded. */
  sound?: Sound
  isPlaying: boolean
  position: number
  /** 0 until it is known. */
  duration: number
  /** The sound has played to its end and waits at its beginning. */
  isFinished: boolean
}

/** Plays one sound at a time, also behind other apps, and obeys the controls on the lock screen. */
export interface Player {
  readonly state: PlayerState
  /** Calls the listener with each change, while playing every 100 ms. Returns the way to stop. */
  subscribe(listener: (state: PlayerState) => void): () => void
  /** Takes the place of the sound before; it waits at its beginning. */
  load(sound: Sound): void
  play(): void
  pause(): void
  seekTo(seconds: number): void
  /** How fast this and every later sound plays; voices keep their pitch. */
  setRate(rate: number): void
  /** Stops and forgets the sound. */
  clear(): void
}

/** The length of a sound that isn't loaded; nothing when it can't be found out. */
export type FindDuration = (url: string) => Promise<number | undefined>
