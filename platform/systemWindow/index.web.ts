import type { HideSplashScreen, KeepSplashScreen, LightenNavigationKeys, LockPortrait } from './types'

export const keepSplashScreen: KeepSplashScreen = () => {}
export const hideSplashScreen: HideSplashScreen = () => {}
export const lockPortrait: LockPortrait = () => {}
export const lightenNavigationKeys: LightenNavigationKeys = () => {}
