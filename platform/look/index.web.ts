import type { Look, PlatformName } from './types'

const asked = new URLSearchParams(window.location.search).get('look')

export const look: Look = asked === 'ios' ? 'ios' : 'android'
export const platform: PlatformName = 'web'
export const isIos = look === 'ios'
export const isAndroid = !isIos
