/** Returns true when it has dealt with the press: nobody else is asked then. */
export type BackListener = () => boolean

/** Hears the way back (hardware key, browser's back, Escape); the newest listener first. Returns the way to stop. */
export type OnBack = (listener: BackListener) => () => void
