/** The picture that the system shows while the app starts stays until it is hidden. */
export type KeepSplashScreen = () => void
export type HideSplashScreen = () => void

export type LockPortrait = () => void
/** Light keys, for the black strip that the app draws behind Android's navigation bar. */
export type LightenNavigationKeys = () => void
