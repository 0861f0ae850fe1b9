import { readdirSync } from 'node:fs'
import { loadDictionary, textDictionaries } from './dictionaries/load'
import type { TextKey } from './keys'
import type { LanguageCode } from './languages'
import { overrides as englishOverrides } from './overrides/en-US'
import { overrides as russianOverrides } from './overrides/ru-RU'

const scripts: Record<LanguageCode, string> = {
  'ru-RU': 'Cyrillic',
  'en-US': 'Latin',
  'az-AZ': 'Latin',
  'hy-AM': 'Armenian',
  'ka-GE': 'Georgian',
  'pl-PL': 'Latin',
  'ro-RO': 'Latin',
  'kk-KZ': 'Cyrillic',
}

const counted = /^(addTitle|callsTitle|daysTitles|employeeTitles|extraEmployeeTitles|numbersTitle|GROUP_TITLES)$/

/** Names, samples and signs that need no translation. */
const namesAndSigns =
  /^(ANDROID_OK_BUTTON|CALL_TRACK_|DEFAULT_ACCOUNT_NAME|EMAIL|PARTNER_DUSKVANE|R$|RUB$|SETTINGS_ACCOUNTS_PLACEHOLDER_MAIL)/

/** The exchange's own words, which the app compares with what it is sent. */
const RUSSIAN_EVERYWHERE: TextKey = 'OPERATION_HISTORY_CONDITION'

const english = textDictionaries['en-US']
const markers = (text: string) => (text.match(/\{\w+\}|\^\d/g) ?? []).sort().join()

function faultOf(key: TextKey, text: string, language: LanguageCode): string | undefined {
  if (!text.trim()) return 'empty'
  if (markers(text) !== markers(english[key])) return 'other markers than in English'
  if (counted.test(key) && text.split(', ').length !== 3) return 'not three forms'
  // Polish is offered nowhere and keeps Russian texts.
  if (key === RUSSIAN_EVERYWHERE || language === 'pl-PL') return undefined

  const own = `\\p{Script=${scripts[language]}}`
  if (new RegExp(`(?!${own}|\\p{Script=Latin})\\p{L}`, 'u').test(text)) return 'letters of another script'
  if (scripts[language] === 'Latin') {
    return language !== 'en-US' && text === english[key] && text.includes(' ') ? 'left in English' : undefined
  }
  if (new RegExp(`\\p{Script=Latin}${own}|${own}\\p{Script=Latin}`, 'u').test(text)) return 'scripts mixed in a word'
  return text === english[key] && !namesAndSigns.test(key) ? 'left in English' : undefined
}

const codes = readdirSync(`${__dirname}/dictionaries`).flatMap(file => file.match(/^[a-z]{2}-[A-Z]{2}/) ?? [])

test.each(codes as LanguageCode[])('%s has every text, whole and in its own script', async code => {
  await loadDictionary(code)
  const dictionary = textDictionaries[code]

  const keys = Object.keys(english) as TextKey[]
  const faults = keys.map(key => [key, faultOf(key, dictionary?.[key] ?? '', code)]).filter(([, fault]) => fault)
  expect(faults).toEqual([])
})

test('a partner words the same texts in Russian and English', () => {
  const keysByPartner = (overrides: typeof russianOverrides) =>
    Object.entries(overrides).map(([partner, texts]) => [partner, ...Object.keys(texts)])
  expect(keysByPartner(englishOverrides)).toEqual(keysByPartner(russianOverrides))
})
