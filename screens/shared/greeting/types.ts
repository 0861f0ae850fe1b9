import type { ReactElement } from 'react'

/** One of the company's sound files, as a record names it: some keep only the storage name. */
export interface StoredSound {
  storageFileName?: string | null
  fileName?: string | null
}

export interface GreetingSelection {
  /** One of the company's own files is played, not the exchange's recording. */
  isCustomGreeting: boolean
  /** With the exchange's recording it is the company's last file, to be kept for the way back to it. */
  greeting: StoredSound
}

export interface GreetingLabels {
  uploadButtonText?: string
  recordButtonText?: string
}

export interface GreetingProps extends GreetingLabels {
  /** The exchange's recording for this place: its file, and what it says. */
  defaultGreeting: { urlName: string; text?: string }
  /** The company's file in the record that is edited. */
  customGreeting?: StoredSound
  /** The company's file is the one that is played. */
  isCustomSelected?: boolean
  /** Called whenever the user has chosen. */
  onGreetingChange?: (selection: GreetingSelection) => void
  /** The message of a voice menu, which may also have none. */
  IVRMessage?: boolean
  /** Explains more, above the words of the greeting. */
  additionalMessage?: string | ReactElement
  /** Which of two messages is chosen: what is playing stops when it changes. */
  isCallBack?: boolean
  paddingTop?: number
}
