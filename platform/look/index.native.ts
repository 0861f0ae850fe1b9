import { Platform } from 'react-native'
import type { Look, PlatformName } from './types'

export const look: Look = Platform.OS === 'ios' ? 'ios' : 'android'
export const platform: PlatformName = look
export const isIos = look === 'ios'
export const isAndroid = !isIos
