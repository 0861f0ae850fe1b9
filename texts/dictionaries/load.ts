import type { Texts } from '../keys'
import type { LanguageCode } from '../languages'
import { dictionary as english } from './en-US'
import { dictionary as russian } from './ru-RU'

type Dictionaries = { [Code in LanguageCode]?: Texts } & { 'ru-RU': Texts; 'en-US': Texts }

/** The dictionaries at hand: Russian and English from the start, the others once they have been loaded. */
export const textDictionaries: Dictionaries = { 'ru-RU': russian, 'en-US': english }

/** Written out one by one: the bundler makes a file of its own of each path that it can read here. */
const loaders: { [Code in LanguageCode]?: () => Promise<{ dictionary: Texts }> } = {
  'az-AZ': () => import('./az-AZ'),
  'hy-AM': () => import('./hy-AM'),
  'ka-GE': () => import('./ka-GE'),
  'kk-KZ': () => import('./kk-KZ'),
  'pl-PL': () => import('./pl-PL'),
  'ro-RO': () => import('./ro-RO'),
}

/** Brings a dictionary to hand; answers whether it is there. */
export async function loadDictionary(language: LanguageCode): Promise<boolean> {
  try {
    const file = await loaders[language]?.()
    if (file) textDictionaries[language] = file.dictionary
  } catch {
    // A browser that is offline can't fetch the file; the caller tries again.
  }
  return language in textDictionaries
}
