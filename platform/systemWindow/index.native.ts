import { setStyle } from 'expo-navigation-bar'
import { OrientationLock, lockAsync } from 'expo-screen-orientation'
import * as SplashScreen from 'expo-splash-screen'
import { Platform } from 'react-native'
import { quietly } from '../quietly'
import type { HideSplashScreen, KeepSplashScreen, LightenNavigationKeys, LockPortrait } from './types'

export const keepSplashScreen: KeepSplashScreen = () => quietly(() => SplashScreen.preventAutoHideAsync())
export const hideSplashScreen: HideSplashScreen = () => quietly(() => SplashScreen.hideAsync())

export const lockPortrait: LockPortrait = () => quietly(() => lockAsync(OrientationLock.PORTRAIT_UP))

export const lightenNavigationKeys: LightenNavigationKeys = () => {
  if (Platform.OS === 'android') quietly(() => setStyle('light'))
}
