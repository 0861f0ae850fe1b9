import type { LanguageCode } from './languages'

/** Short words that must not stand alone at the end of a line. */
const PRETEXTS: { [Code in LanguageCode]?: string } = {
  'ru-RU':
    'в без до из к на по о от перед при через с со у за над об под про для вместо вне из-за из-под кроме между среди',
  'en-US':
    'about above across after along among around as aside at before behind below beside between beyond but by except ' +
    'for from in inside into near next of on out over per since than through till to under until with without',
}

const anyShortWord = shortWordPattern(Object.values(PRETEXTS).join(' '))

/** Ties the short words of every language to the word behind them, in a text that is not from the table. */
export const fixPretext = (text: string) => tieShortWords(text, anyShortWord)

/** Finds the short words of one language; most languages have none. */
export function getShortWords(language: LanguageCode): RegExp | undefined {
  const words = PRETEXTS[language]
  return words ? shortWordPattern(words) : undefined
}

export const tieShortWords = (text: string, shortWords: RegExp) => text.replace(shortWords, '$1\u00a0')

function shortWordPattern(words: string) {
  return new RegExp(`(\\s(?:${words.replaceAll(' ', '|')}))\\s+`, 'g')
}
