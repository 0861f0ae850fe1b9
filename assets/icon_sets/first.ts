import type { IconName } from './names'

/** What the sign-in shows. They come with the first script; the other icons follow when they are needed. */
export const firstIcons: IconName[] = ['angle_right', 'back', 'eye_closed', 'eye_open', 'qr']
