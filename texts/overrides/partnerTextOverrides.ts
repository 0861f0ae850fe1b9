import type { Texts } from '../keys'
import type { LanguageCode } from '../languages'
import { overrides as english } from './en-US'
import { overrides as russian } from './ru-RU'

/** By language, then by partner. The other languages have one wording for everybody. */
export const partnerTextOverrides: { [Code in LanguageCode]?: Readonly<Record<string, Partial<Texts> | undefined>> } = {
  'ru-RU': russian,
  'en-US': english,
}
