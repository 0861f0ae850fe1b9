import { Platform } from 'react-native'
import type { Look, PlatformName, TextScale, TriedPartner } from './types'

export const look: Look = Platform.OS === 'ios' ? 'ios' : 'android'
export const platform: PlatformName = look
export const textScale: TextScale = 1
export const triedPartner: TriedPartner = null
export const isIos = look === 'ios'
export const isAndroid = !isIos
