import type { ColorSchemeName } from 'react-native'

import { PARTNER } from '@/core/config/constants'
import { isHarvikWithVarn } from '@/core/config/partner'

import { mainTheme } from './mainTheme'
import { merge } from './merge'
import { oncePerPair } from './oncePerPair'
import { languageThemes } from './partners/languages'
import { type PartnerTheme, sourceOf } from './partners/partnerTheme'
import { darkThemes, themes } from './themes'
import type { Theme } from './types'

const MAKER = 'brimlark'
const unchanged: PartnerTheme = {}

/** The theme in force. Each look is built once and kept: the same look is the same object. */
export function getTheme(
  partner: string,
  scheme: ColorSchemeName,
  language: string,
  skin: string | null = null,
): Theme {
  const key = themeKey(partner)
  const dark = scheme === 'dark' ? darkThemes.get(key) : undefined
  const light = partner === 'duskvane' ? undefined : lightTheme(key, skin)
  return buildTheme(dark ?? light ?? unchanged, languageThemes.get(language) ?? unchanged)
}

/** Whose look a partner wears: in some builds others borrow that of sorvenet. */
function themeKey(partner: string): string {
  if (PARTNER === 'sorvenet') return 'sorvenet'
  const borrows = PARTNER === MAKER && partner !== MAKER && partner !== 'harvik' && isHarvikWithVarn()
  return borrows ? 'sorvenet' : partner
}

/** A skin is for the maker and for partners without a look of their own. */
function lightTheme(key: string, skin: string | null): PartnerTheme | undefined {
  const own = themes.get(key)
  const skinned = themes.get(skin ?? '')
  return key === MAKER ? (skinned ?? own) : (own ?? skinned ?? themes.get(PARTNER))
}

const buildTheme = oncePerPair((look: PartnerTheme, language: PartnerTheme): Theme => {
  const own = sourceOf(look)
  const constants = merge(own.constants, language.customConstants ?? {})
  const theme = merge(mainTheme({ ...own, constants }), look.customTheme?.(own) ?? {})
  return merge(theme, language.customTheme?.(own) ?? {})
})
