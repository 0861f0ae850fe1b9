import type { LocalFile } from '../files/types'

/** Lets the user choose one sound file. Nothing of it is read: check its name and size before you send it. */
export type PickSoundFile = () => Promise<LocalFile | 'cancelled'>
