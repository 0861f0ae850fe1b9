import type { Look, PlatformName, TextScale, TriedPartner } from './types'

const asked = new URLSearchParams(window.location.search)

export const look: Look = asked.get('look') === 'ios' ? 'ios' : 'android'
export const platform: PlatformName = 'web'
export const isIos = look === 'ios'
export const isAndroid = !isIos

/** `?text=2` draws texts twice as big, as a phone's settings can. Only browsers that play a phone follow it. */
export const textScale: TextScale = Number(asked.get('text')) || 1
if (textScale !== 1) document.documentElement.style.setProperty('text-size-adjust', `${textScale * 100}%`)

/** `?partner=harvik` tries that partner's edition. Only builds for trying follow it. */
export const triedPartner: TriedPartner = process.env.EXPO_PUBLIC_RELEASE === 'false' ? asked.get('partner') : null
