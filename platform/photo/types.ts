import type { LocalFile } from '../files/types'

/**
 * Lets the user take or choose a picture: a square jpeg of 400 × 400.
 * "cancelled": he has changed his mind. "unreadable": what he chose is no picture that this device knows.
 */
export type PickPhoto = (from: 'camera' | 'gallery') => Promise<LocalFile | 'cancelled' | 'unreadable'>
