/** The system that the app runs on. */
export type PlatformName = 'ios' | 'android' | 'web'

/** The system whose look is drawn: a browser shows one of the two as well. */
export type Look = 'ios' | 'android'

/** Comes on top of the text size that the system reports. */
export type TextScale = number

/** Whose edition is shown in place of the one that was built. */
export type TriedPartner = string | null
