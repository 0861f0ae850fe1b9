import { PARTNER } from '@/core/config/constants'
import { isHarvik } from '@/core/config/partner'
import { getLanguageTags } from '@/platform/locales'

/** Each language by the name that its speakers look for. */
export const LANGUAGE_INFO = {
  'ru-RU': 'Русский',
  'pl-PL': 'Polskie',
  'ro-RO': 'Romanian',
  'hy-AM': 'Հայերեն',
  'az-AZ': 'Azərbaycan',
  'en-US': 'English',
  'ka-GE': 'ქართული',
  'kk-KZ': 'Қазақ',
}

export type LanguageCode = keyof typeof LANGUAGE_INFO

const RUSSIAN_AND_ENGLISH: readonly LanguageCode[] = ['ru-RU', 'en-US']

/** The languages that a partner offers; the first one serves a device that speaks none of them. */
export const LANGUAGE_SETTINGS: Readonly<Record<string, readonly LanguageCode[]>> = {
  brimlark: ['ru-RU', 'en-US', 'ro-RO', 'hy-AM', 'az-AZ', 'ka-GE', 'kk-KZ'],
  duskvane: RUSSIAN_AND_ENGLISH,
  harvik: RUSSIAN_AND_ENGLISH,
  pomira: ['kk-KZ', 'ru-RU', 'en-US'],
  fennick: RUSSIAN_AND_ENGLISH,
  ulvara: ['ro-RO', 'ru-RU', 'en-US'],
  crestwan: RUSSIAN_AND_ENGLISH,
  torvik: RUSSIAN_AND_ENGLISH,
  sorvenet: RUSSIAN_AND_ENGLISH,
  glenmoor: RUSSIAN_AND_ENGLISH,
  ombrel: RUSSIAN_AND_ENGLISH,
  tessaro: ['hy-AM', 'ru-RU', 'en-US'],
  dorvale: RUSSIAN_AND_ENGLISH,
  sarnel: ['az-AZ', 'ru-RU', 'en-US'],
  lumo: ['kk-KZ', 'ru-RU', 'en-US'],
  rivomark: ['kk-KZ', 'ru-RU', 'en-US'],
  azmeri: ['ka-GE', 'en-US', 'ru-RU'],
}

/** The languages that a partner's users can choose from; without a partner, those of this build. */
export function languageCodes(partner?: string): readonly LanguageCode[] {
  const owner = isHarvik() ? 'harvik' : partner || PARTNER
  return LANGUAGE_SETTINGS[owner] ?? RUSSIAN_AND_ENGLISH
}

/** The offered languages with their names, in the order of the list. */
export function getLanguages(partner?: string): Map<LanguageCode, string> {
  return new Map(languageCodes(partner).map(code => [code, LANGUAGE_INFO[code]]))
}

/** The language for a user who has chosen none: the offered one that the device prefers most. */
export function getDefaultLanguageCode(): LanguageCode {
  const codes = languageCodes()
  return getPreferredLanguage(codes) ?? codes[0] ?? 'ru-RU'
}

function getPreferredLanguage(codes: readonly LanguageCode[]): LanguageCode | undefined {
  for (const tag of getLanguageTags()) {
    const match = codes.find(code => languagePart(code) === languagePart(tag))
    if (match) return match
  }
  return undefined
}

/** "kk" of "kk-Cyrl-KZ": each language is offered once, so its region doesn't matter. */
const languagePart = (tag: string) => tag.split('-', 1)[0]
