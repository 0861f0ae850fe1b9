import { PARTNER } from '@/core/config/constants'
import { isHarvikWithVarn } from '@/core/config/partner'
import { changeLocaleMoment } from '@/core/utils/dates'
import { setPageLanguage } from '@/platform/page'
import { loadDictionary, textDictionaries } from './dictionaries/load'
import type { TextKey, Texts } from './keys'
import { getDefaultLanguageCode, languageCodes, type LanguageCode } from './languages'
import { partnerTextOverrides } from './overrides/partnerTextOverrides'
import { getShortWords, tieShortWords } from './shortWords'

const RETRY_MS = 5_000

/** What the texts on screen were made for: made again, they would be the same. */
let shownWording = nameWording(firstLanguage(), PARTNER)

let shownTexts = makeTexts(firstLanguage(), PARTNER)

/** The texts on screen now, for code outside components; components call `useTexts()`. */
export const currentTexts = makeTable(key => shownTexts[key])

export const getText = () => currentTexts

/** The same texts, as a new object after each change: a component can tell by it that they changed. */
export const getShownTexts = () => shownTexts

const listeners = new Set<() => void>()

/** Tells after each change of the texts; the result ends it. */
export function onTextsChange(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

let newestChange = 0

/**
 * Shows the texts and dates of a language with a partner's wording: at once when the language is at hand,
 * else as soon as it has been loaded. Until then the old texts stay whole.
 */
export async function changeTexts(language: string | null | undefined, partner: string): Promise<void> {
  const change = ++newestChange
  const code = checkLang(language, partner)

  if (!textDictionaries[code]) {
    const loaded = await loadDictionary(code)
    if (change !== newestChange) return
    if (!loaded) {
      setTimeout(() => change === newestChange && void changeTexts(language, partner), RETRY_MS)
      return
    }
  }
  show(code, partner)
}

function show(language: LanguageCode, partner: string) {
  changeLocaleMoment(language)
  setPageLanguage(language)
  const wording = nameWording(language, partner)
  if (wording === shownWording) return

  shownWording = wording
  shownTexts = makeTexts(language, partner)
  listeners.forEach(listener => listener())
}

function nameWording(language: LanguageCode, partner: string) {
  return `${language} ${partner} ${isHarvikWithVarn()}`
}

/** The dictionary of a language with the wording of a partner and its family laid over it. */
function makeTexts(language: LanguageCode, partner: string): Texts {
  const overrides = partnerTextOverrides[language]
  const familyOverrides = isHarvikWithVarn() ? overrides?.harvik : undefined
  const dictionary = textDictionaries[language] ?? textDictionaries['ru-RU']
  const shortWords = getShortWords(language)
  const find = (key: TextKey) => overrides?.[partner]?.[key] ?? familyOverrides?.[key] ?? dictionary[key]
  const made: Partial<Record<TextKey, string>> = {}
  return makeTable(key => (made[key] ??= tidy(find(key), shortWords)))
}

/** Each text is made when it is first read: of more than a thousand a screen needs a few dozen. */
function makeTable(read: (key: TextKey) => string) {
  return new Proxy({} as Texts, { get: (_, key) => read(key as TextKey) })
}

/** Ties words that belong together. */
function tidy(text: string, shortWords?: RegExp) {
  if (!text) return text // also what isn't one: tools look for more than texts
  const tied = text.replaceAll('{nbsp}', '\u00a0')
  return shortWords ? tieShortWords(tied, shortWords) : tied
}

/** The language itself when the partner offers it, else the device's. */
export function checkLang(language: string | null | undefined, partner?: string): LanguageCode {
  return languageCodes(partner).find(code => code === language) ?? getDefaultLanguageCode()
}

/** Something readable until the chosen language is known and loaded. */
function firstLanguage(): LanguageCode {
  return [getDefaultLanguageCode(), ...languageCodes()].find(code => textDictionaries[code]) ?? 'ru-RU'
}

/** Fills the places "^0", "^1" … of a text. A place without a value stays as it is. */
export function formatPhrase(key: TextKey, ...values: (string | number)[]): string {
  return currentTexts[key].replace(/\^(\d+)(?!\w)/g, (place, index) => String(values[Number(index)] ?? place))
}
